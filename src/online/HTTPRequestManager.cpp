/*
 * Logs the player in at the account service, saves the tokens in the preferences and reports
 * results through callbacks and events. MakeRequest creates a request and Send starts it; Wait
 * follows redirects, sets the state and calls the request's callback. The login callbacks first
 * ask CheckStates for the result, then save the tokens with StoreLogin and request the WebSocket
 * token, whose arrival raises OnSuccessfulLogin. If an access token is refused as expired,
 * UpdateTokens renews it and the request is sent once more. Tokens must be stored before the next
 * request is made, because MakeRequest copies the access token into the headers.
 */
#include "online/HTTPRequestManager.h"

#include "engine/device/Device.h"
#include "engine/device/Secrets.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/JsonConvert.h"
#include "foundation/Scheduler.h"
#include "gameflow/GUIManager.h"
#include "online/AccountManager.h"
#include "online/SocialManager.h"

namespace GameFlow {

COMPONENT(HTTPRequestManager)

namespace {

constexpr int MostRedirects = 5;
constexpr float SecondsBeforeStart = 1;

// Reverses SetSecret, so a key must be written and read through this pair; a plain GetString would
// return the protected form.
std::string GetSecret(const char* key) {
    return Secrets::Open(CustomPlayerPrefs::GetString(key));
}

void SetSecret(const char* key, const std::string& value) {
    CustomPlayerPrefs::SetString(key, Secrets::Protect(value));
}

void SetForm(HTTPRequest& request, const std::map<std::string, std::string>& fields) {
    request.content.body = Http::ToForm(fields);
}

template<typename T>
T Read(const HttpAnswer& response) {
    try {
        return JsonConvert::DeserializeObject<T>(response.body);
    } catch (const std::exception&) {
        // An unreadable body gives a record with default values, so callers have to expect missing
        // fields even after a successful answer.
        return {};
    }
}

/// An empty value counts as missing, so that StoreLogin keeps the old one.
LoginResponseMessage ReadLogin(const HttpAnswer& response) {
    auto login = Read<LoginResponseMessage>(response);
    for (auto* value : {&login.tokenAccess, &login.tokenRefresh, &login.userId, &login.anonymousId})
        if (*value == "")
            value->reset();
    return login;
}

/// Returns the error code of a refused token. Proxies may also answer with 401, but without such a code.
std::optional<std::string> GetRefusal(const HttpAnswer* response) {
    // The result is empty for a missing answer, another status or a body without a code. An empty
    // optional equals no error code, so CheckStates can compare it directly.
    return response && response->code == 401 ? Read<ErrorResponseMessage>(*response).code : std::nullopt;
}

/// Whether the answer is a web page, such as the login page of a hotel's network.
bool IsWebPage(const HttpAnswer& response) {
    // The first of these characters decides: a body such as {"a":"<b>"} starts with a brace and
    // isn't a web page. A body with none of them, for example an empty one, isn't one either.
    const std::size_t first = response.body.find_first_of("<{[\"");
    return first != std::string::npos && response.body[first] == '<';
}

/// Returns the first part of an address: "https://example.com:443".
std::string_view GetServer(std::string_view address) {
    const std::size_t scheme = address.find("://");
    // The search starts behind "://", so that its own slashes don't end the server part. If no
    // slash follows, the whole address is returned.
    return scheme == std::string_view::npos ? "" : address.substr(0, address.find('/', scheme + 3));
}

}

void HTTPRequestManager::OnCreate() {
    SingletonComponent::OnCreate();
    const std::string& folder = Device::Get().options.dataFolder;
    // The proxy address is passed on only if the proxy is enabled, and a cookie file only if there
    // is a data folder and private browsing is off.
    Http::Use({.connectionsPerServer = maxConnectionPerServer,
               .keepsConnections = keepAliveDefaultValue,
               .longestIdle = maxConnectionIdleTime,
               .proxy = isEnableProxy ? proxyUri : "",
               .keepsCookies = isCookiesEnabled,
               .cookieFile = enablePrivateBrowsing || folder.empty() ? "" : folder + "/cookies",
               .largestCookies = std::size_t(cookieJarSize)});
}

void HTTPRequestManager::OnDestroy() {
    // Cancels the delayed start that InitializeSoon may have scheduled for this component.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

std::string HTTPRequestManager::GetXAuthToken() const {
    return GetSecret("x_auth_token");
}
void HTTPRequestManager::SetXAuthToken(const std::string& value) {
    SetSecret("x_auth_token", value);
}
std::string HTTPRequestManager::GetRefreshToken() const {
    return GetSecret("refresh_token");
}
void HTTPRequestManager::SetRefreshToken(const std::string& value) {
    SetSecret("refresh_token", value);
}
std::string HTTPRequestManager::GetFacebookToken() const {
    return GetSecret("facebook_token");
}
void HTTPRequestManager::SetFacebookToken(const std::string& value) {
    SetSecret("facebook_token", value);
}
std::string HTTPRequestManager::GetOwnerPlayerAccountID() const {
    return CustomPlayerPrefs::GetString("database_user_id");
}
void HTTPRequestManager::SetOwnerPlayerAccountID(const std::string& value) {
    CustomPlayerPrefs::SetString("database_user_id", value);
}
std::string HTTPRequestManager::GetAnonymousID() const {
    return CustomPlayerPrefs::GetString("anonymousId");
}
void HTTPRequestManager::SetAnonymousID(const std::string& value) {
    CustomPlayerPrefs::SetString("anonymousId", value);
}

// If the answer lacks a value, keeps the old one: otherwise the player could lose the account.
void HTTPRequestManager::StoreLogin(const LoginResponseMessage& login, bool isAnonymous) {
    if (login.tokenAccess)
        SetXAuthToken(*login.tokenAccess);
    if (login.tokenRefresh)
        SetRefreshToken(*login.tokenRefresh);
    if (login.userId)
        SetOwnerPlayerAccountID(*login.userId);
    // Only an anonymous registration may set this id. The other logins call StoreLogin without
    // isAnonymous, so an id in their answers is ignored.
    if (isAnonymous && login.anonymousId)
        SetAnonymousID(*login.anonymousId);
}

void HTTPRequestManager::InitializeSoon() {
    Scheduler::Instance().CallMethodWithDelay(
        this,
        [self = Ref<HTTPRequestManager>(this)] {
            // The component may be destroyed during the delay, so the reference is tested before
            // use.
            if (self)
                self->Initialize();
        },
        SecondsBeforeStart);
}

void HTTPRequestManager::Initialize() {
    if (playWithoutNetwork)
        return GUIManager::InputEnableAfterDelay(1, *this);
    // A stored access token is taken as a login without asking the service. If it has expired,
    // that shows at the first refused request, and CheckStates renews it.
    if (!GetXAuthToken().empty())
        return;
    TryRegisterNewUser([this](bool isRegistered) {
        CustomDebug::Log(isRegistered ? "MyTag User register sucessfull!!!"
                                      : "MyTag User register failed!!!");
        GUIManager::InputEnableAfterDelay(1, *this);
    });
}

void HTTPRequestManager::TryRegisterNewUser(const OnResult& resultCallback) {
    CustomDebug::Log("MyTag register 1");
    // Tries the Game Center account first and registers an anonymous one only if that fails.
    // Without an authenticated player, the first step reports false at once, so the registration
    // follows directly.
    LoginOrJoinWithGamecenterRequest(
        [this, resultCallback](bool isKnown) {
            if (isKnown) {
                CustomDebug::Log("MyTag register 2.1");
                CustomDebug::Log("MyTag Autologin with gamecenter successfull!!!");
                return resultCallback(true);
            }
            CustomDebug::Log("MyTag register 2.2");
            AnonymousRegisterRequest("", {}, [resultCallback](bool isRegistered) {
                CustomDebug::Log(isRegistered ? "MyTag register 2.3" : "MyTag register 2.4");
                if (isRegistered)
                    CustomDebug::Log("MyTag Autologin with anonymos successfull!!!");
                resultCallback(isRegistered);
            });
        },
        false);
}

void HTTPRequestManager::AnonymousRegisterRequest(const std::string&, const OnRequestFinished& callback,
                                                  const OnResult& resultCallback) {
    // Without an answer, only resultCallback is called. With one, even a refusal, callback gets it
    // too, after resultCallback.
    const auto onAnswer = [this, callback, resultCallback](HTTPRequest& request, const HttpAnswer* response) {
        const bool isSuccess = CheckStates(request, response);
        if (!response)
            return resultCallback(false);
        if (isSuccess) {
            // The tokens must be stored before GetWebsocketToken, whose request reads the access
            // token from the preferences.
            StoreLogin(ReadLogin(*response), true);
            GetWebsocketToken();
        }
        resultCallback(isSuccess);
        if (callback)
            callback(request, response);
    };
    const auto request =
        MakeRequest("POST", std::string("v1/login/") + APP_NAME + "/anonymous/register", onAnswer);
    // Removes the token header that MakeRequest has added: a registration doesn't send the token
    // of an earlier login.
    request->content.headers.clear();
    request->isAnsweredSecretly = true;
    CustomDebug::Log("Request URI: " + request->content.address);
    Send(request);
}

void HTTPRequestManager::AnonymousLoginRequest(const OnResult& resultCallback) {
    const auto onAnswer = [this, resultCallback](HTTPRequest& request, const HttpAnswer* response) {
        const bool isSuccess = CheckStates(request, response);
        // CheckStates returns true only if there is an answer, so the pointer can be dereferenced
        // here without another test.
        if (isSuccess) {
            StoreLogin(ReadLogin(*response));
            GetWebsocketToken();
        }
        resultCallback(isSuccess);
    };
    const auto request =
        MakeRequest("POST", std::string("v1/login/") + APP_NAME + "/anonymous/login", onAnswer);
    request->content.headers.clear();
    request->isAnsweredSecretly = true;
    SetForm(*request, {{"anonymousId", GetAnonymousID()}});
    CustomDebug::Log("Request anonimous login URI: " + request->content.address);
    Send(request);
}

void HTTPRequestManager::LoginOrJoinWithGamecenterRequest(const OnResult& resultCallback, bool isJoin) {
    const SocialManager& player = SocialManager::Instance();
    if (!player.IsAuthenticated())
        return resultCallback(false);
    const auto onAnswer = [this, resultCallback, isJoin](HTTPRequest& request, const HttpAnswer* response) {
        const bool isSuccess = CheckStates(request, response);
        if (isSuccess) {
            // After a join, the stored anonymous id is cleared. StoreLogin doesn't write it back,
            // because it is called without isAnonymous.
            if (isJoin)
                SetAnonymousID("");
            StoreLogin(ReadLogin(*response));
            GetWebsocketToken();
        } else {
            RaiseError(response);
        }
        resultCallback(isSuccess);
    };
    const std::string path =
        std::string("v1/login/") + APP_NAME + "/game-center/" + (isJoin ? "join" : "login");
    const auto request = MakeRequest("POST", path, onAnswer);
    request->isAnsweredSecretly = true;
    SetForm(*request, {{"friends", JsonConvert::SerializeObject(player.GetFriendIDs())},
                       {"gameCenterId", player.GetLocalUserID().value_or("")}});
    CustomDebug::Log("Gamecenter URI: " + request->content.address);
    Send(request);
}

// Doesn't log the address, which contains the token of the social network.
void HTTPRequestManager::LoginWithFacebookRequest(const OnRequestFinished& callback,
                                                  const OnResult& resultCallback) {
    const auto onAnswer = [this, callback, resultCallback](HTTPRequest& request, const HttpAnswer* response) {
        if (!CheckStates(request, response))
            return resultCallback(false);
        CustomDebug::Log("------------Login with Facebook");
        // Runs before StoreLogin, so callback still finds the old tokens in the preferences.
        if (callback)
            callback(request, response);
        const auto login = ReadLogin(*response);
        StoreLogin(login);
        // A successful status isn't enough here: if the body has no access token, the result is
        // false and no WebSocket token is requested.
        resultCallback(login.tokenAccess.has_value());
        if (login.tokenAccess)
            GetWebsocketToken();
    };
    const std::string path =
        std::string("v1/login/") + APP_NAME + "/facebook/login?fbToken=" + GetFacebookToken();
    const auto request = MakeRequest("GET", path, onAnswer);
    request->content.headers.clear();
    request->isAnsweredSecretly = true;
    Send(request);
}

void HTTPRequestManager::JoinFacebookAccountRequest(const OnRequestFinished& callback) {
    const auto onAnswer = [this, callback](HTTPRequest& request, const HttpAnswer* response) {
        // A failure raises OnResponseError if there was an answer, and callback isn't called.
        // After an expired token, callback can still be called later, when the repeated request
        // succeeds.
        if (!CheckStates(request, response))
            return RaiseError(response);
        if (callback)
            callback(request, response);
        StoreLogin(ReadLogin(*response));
        GetWebsocketToken();
    };
    const std::string path =
        std::string("v1/login/") + APP_NAME + "/facebook/join?fbToken=" + GetFacebookToken();
    // Unlike the Facebook login, this request keeps the header with the player's access token.
    const auto request = MakeRequest("GET", path, onAnswer);
    request->isAnsweredSecretly = true;
    Send(request);
}

void HTTPRequestManager::UpdateTokens(const OnResult& resultCallback) {
    // Remembers which token was sent, so that a late refusal can be told apart from one that
    // concerns the token now stored.
    const std::string token = GetRefreshToken();
    const auto onAnswer = [this, resultCallback, token](HTTPRequest& request, const HttpAnswer* response) {
        const bool isSuccess = CheckStates(request, response);
        if (isSuccess) {
            const auto login = ReadLogin(*response);
            StoreLogin(login);
            // The access token is new at this point. Passing false keeps a further refusal from
            // starting another renewal, which would request a WebSocket token again, and so on
            // without end.
            GetWebsocketToken(false);
            AccountManager::Instance().IsNeedDefaultInitialize = login.isRegistration;
        } else {
            // For example, a 401 with an error code logs the player out if the refresh token is
            // unchanged. A 500 or a missing answer leaves the login as it is.
            RaiseError(response);
            // Proxies send no error code in the body. After 429 (too many requests), the token stays valid.
            // If the token was replaced in the meantime, another request has already renewed the login.
            if (response && response->code <= 404 && Read<ErrorResponseMessage>(*response).code &&
                token == GetRefreshToken())
                AccountManager::Instance().LogOutCurrentUser();
        }
        // Comes after StoreLogin, because CheckStates reads the new access token from the
        // preferences in this callback.
        resultCallback(isSuccess);
    };
    const auto request = MakeRequest("GET", "v1/get-new-tokens/" + token + "/" + APP_NAME, onAnswer);
    request->content.headers.clear();
    request->isAnsweredSecretly = true;
    // Without this, a refusal of this request as expired would make CheckStates call UpdateTokens
    // again from its own callback.
    request->canRenewToken = false;
    Send(request);
}

void HTTPRequestManager::GetWebsocketToken(bool canRenewToken) {
    const auto request =
        MakeRequest("GET", "v1/ws-token", [this](HTTPRequest& sent, const HttpAnswer* response) {
            if (!CheckStates(sent, response))
                return;
            // The token arrives in the same field as an access token, but is only kept in memory.
            // StoreLogin would overwrite the player's access token with it.
            const auto token = ReadLogin(*response).tokenAccess;
            if (!token)
                return;
            // Must be set before the event, so that its listeners can read the token with
            // GetWebSocketToken.
            _webSocketToken = *token;
            OnSuccessfulLogin();
        });
    request->isAnsweredSecretly = true;
    request->canRenewToken = canRenewToken;
    Send(request);
}

void HTTPRequestManager::RaiseError(const HttpAnswer* response) {
    if (!response)
        return;
    CustomDebug::LogError(response->body);
    // The event is raised even if the body can't be read; the message then has only default
    // values.
    OnResponseError(Read<ErrorResponseMessage>(*response));
}

std::shared_ptr<HTTPRequest> HTTPRequestManager::MakeRequest(const std::string& method,
                                                             const std::string& path,
                                                             OnRequestFinished callback) const {
    const auto request = std::make_shared<HTTPRequest>();
    // The token is copied now, so a request made before a renewal keeps the old one until
    // CheckStates replaces it. Redirects are switched off here because Wait checks and follows
    // them itself.
    request->content = {.address = server_URL + path,
                        .method = method,
                        .headers = {{X_AUTH_TOKEN_KEY, GetXAuthToken()}},
                        .longestConnect = connectTimeout,
                        .longestWait = requestTimeout,
                        .followsRedirects = false};
    request->callback = std::move(callback);
    return request;
}

void HTTPRequestManager::Send(const std::shared_ptr<HTTPRequest>& request) {
    request->State = HTTPRequestStates::Processing;
    // The coroutine holds its own reference to the request, which keeps it alive until the
    // callback has run, even if the caller drops it.
    Run(Wait(Ref<HTTPRequestManager>(this), request));
}

Task<> HTTPRequestManager::Wait(Ref<HTTPRequestManager> self, std::shared_ptr<HTTPRequest> request) {
    HttpAnswer answer;
    try {
        answer = co_await Http::Send(request->content);
        // OnBeforeRedirect rewrites the request for each new attempt, so at most 1 + 5 requests
        // are sent. If the last answer is still a redirect, it goes to the callback and fails the
        // test of its status code.
        for (int i = 0; i < MostRedirects && OnBeforeRedirect(*request, answer); ++i)
            answer = co_await Http::Send(request->content);
    } catch (const std::exception& error) {
        answer = {.error = error.what()};
    }
    // The callbacks of this class capture a plain pointer to the component, so none may run after
    // its end. Their callers then get no result.
    if (!self)
        co_return;
    request->Exception = answer.error;
    switch (answer.result) {
        case HttpResult::Answered:
            // Finished means only that an answer came, even a 404 or 500. LogState judges the
            // status code later.
            request->State = HTTPRequestStates::Finished;
            break;
        case HttpResult::ConnectionTimedOut:
            request->State = HTTPRequestStates::ConnectionTimedOut;
            break;
        case HttpResult::TimedOut:
            request->State = HTTPRequestStates::TimedOut;
            break;
        default:
            request->State = HTTPRequestStates::Error;
    }
    // The answer lives in this coroutine, so a callback must not keep the pointer after it
    // returns.
    if (request->callback)
        request->callback(*request, answer.result == HttpResult::Answered ? &answer : nullptr);
}

// Follows a redirect only to the same server, because the request contains the player's tokens.
bool HTTPRequestManager::OnBeforeRedirect(HTTPRequest& request, const HttpAnswer& response) {
    const auto location = response.headers.find("location");
    if (response.code < 300 || response.code >= 400 || location == response.headers.end())
        return false;
    const std::string server(GetServer(request.content.address));
    // A location such as "/v2/a" is appended to the current server. One that starts with "//"
    // names a server of its own; GetServer finds no scheme in it, so it is refused below.
    const std::string address = location->second.starts_with('/') && !location->second.starts_with("//")
                                    ? server + location->second
                                    : location->second;
    // Scheme and port are compared too, so a change from https to http isn't followed. The test
    // for an empty server matters because two addresses without a scheme would otherwise count as
    // equal.
    if (server.empty() || GetServer(address) != server)
        return false;
    // The change stays in the request: if CheckStates sends it again, it goes straight to the new
    // address.
    request.content.address = address;
    // Only this case drops the body and the headers, including the token. After another redirect
    // code, a POST is repeated unchanged at the new address.
    if (request.content.method == "POST" && response.code == 302) {
        request.content.method = "GET";
        request.content.body.clear();
        request.content.headers.clear();
    }
    return true;
}

bool HTTPRequestManager::CheckStatusCode(const HttpAnswer& response) {
    return response.code >= 200 && response.code < 300;
}

bool HTTPRequestManager::CheckStates(HTTPRequest& request, const HttpAnswer* response) {
    const bool isSuccess = LogState(request, response);
    // The renewal only starts here, and the caller still gets false for this attempt. The request
    // must be owned by a shared_ptr, because shared_from_this keeps it alive until the new token
    // arrives.
    if (request.canRenewToken && GetRefusal(response) == ErrorMessages::TOKEN_EXPRIED)
        UpdateTokens([this, again = request.shared_from_this()](bool isRenewed) {
            if (!isRenewed)
                return;
            // The header still holds the expired token from MakeRequest. The flag below allows
            // just one repeat, even if the new token is refused as well.
            again->content.headers[X_AUTH_TOKEN_KEY] = GetXAuthToken();
            again->canRenewToken = false;
            Send(again);
        });
    return isSuccess;
}

bool HTTPRequestManager::LogState(const HTTPRequest& request, const HttpAnswer* response) const {
    switch (request.State) {
        case HTTPRequestStates::Finished:
            if (!response)
                CustomDebug::LogWarning("RESPONSE IS NULL");
            // A web page fails even with status 200. Otherwise a network's login page would pass
            // for an answer of the service.
            if (!response || !CheckStatusCode(*response) || IsWebPage(*response))
                return false;
            CustomDebug::Log("Request Finished Successfully!\n" +
                             (request.isAnsweredSecretly ? "" : response->body));
            return true;
        case HTTPRequestStates::Error:
            CustomDebug::LogError("Request Finished with Error! " +
                                  (request.Exception.empty() ? "No Exception" : request.Exception));
            return false;
        case HTTPRequestStates::Aborted:
            CustomDebug::LogWarning("Request Aborted!");
            return false;
        case HTTPRequestStates::ConnectionTimedOut:
            CustomDebug::LogError("Connection Timed Out!");
            return false;
        case HTTPRequestStates::TimedOut:
            CustomDebug::LogError("Processing the request Timed Out!");
            return false;
        default:
            // Reached by a request that is still in the state Initial or Processing, which doesn't
            // count as a success.
            return false;
    }
}

}
