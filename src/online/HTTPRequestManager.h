#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"
#include "online/HTTPRequest.h"

namespace GameFlow {

/// Logs the player in at the account service and keeps what proves it: his tokens. Nothing starts it yet.
/// Initialize does; then OnSuccessfulLogin tells that AccountManager may ask the service.
class HTTPRequestManager : public SingletonComponent<HTTPRequestManager> {
    FIELDS(HTTPRequestManager, SingletonComponent<HTTPRequestManager>, server_URL, maxConnectionPerServer,
           keepAliveDefaultValue, isCachingDisabled, maxConnectionIdleTime, isCookiesEnabled, cookieJarSize,
           enablePrivateBrowsing, connectTimeout, requestTimeout, isEnableProxy, proxyUri)

public:
    using OnResult = std::function<void(bool)>;

    static constexpr auto X_AUTH_TOKEN_KEY = "x-auth-token";
    static constexpr auto APP_NAME = "ZELKA";

    inline static Event<> OnSuccessfulLogin;
    inline static Event<const ErrorResponseMessage&> OnResponseError;

    inline static bool playWithoutNetwork = false;  ///< A switch for developers: there is no account then.

    std::string server_URL;  ///< With a "/" at its end.
    int maxConnectionPerServer = 4;
    bool keepAliveDefaultValue = true;
    bool isCachingDisabled = true;      ///< There is no other way: the game keeps no answers.
    float maxConnectionIdleTime = 120;  ///< Seconds.
    bool isCookiesEnabled = true;
    int cookieJarSize = 10485760;        ///< Bytes.
    bool enablePrivateBrowsing = false;  ///< Cookies end with the game.
    float connectTimeout = 20;           ///< Seconds.
    float requestTimeout = 60;
    bool isEnableProxy = false;
    std::string proxyUri;

    // What the player is known by. The three tokens are stored in a code.
    std::string GetXAuthToken() const;
    void SetXAuthToken(const std::string& value);
    std::string GetRefreshToken() const;
    void SetRefreshToken(const std::string& value);
    std::string GetFacebookToken() const;
    void SetFacebookToken(const std::string& value);
    std::string GetOwnerPlayerAccountID() const;
    void SetOwnerPlayerAccountID(const std::string& value);
    std::string GetAnonymousID() const;
    void SetAnonymousID(const std::string& value);
    const std::string& GetWebSocketToken() const { return _webSocketToken; }

    // Ways to log in. Each ends with OnSuccessfulLogin if it worked.
    void Initialize();  ///< For a player who never did.
    void TryRegisterNewUser(const OnResult& resultCallback);
    void AnonymousRegisterRequest(const std::string& nickname, const OnRequestFinished& callback,
                                  const OnResult& resultCallback);
    void AnonymousLoginRequest(const OnResult& resultCallback);
    void LoginOrJoinWithGamecenterRequest(const OnResult& resultCallback, bool isJoin);
    void LoginWithFacebookRequest(const OnRequestFinished& callback, const OnResult& resultCallback);
    void JoinFacebookAccountRequest(const OnRequestFinished& callback);

    /// Replaces tokens that have become too old. If the service refuses that, the player is logged out.
    void UpdateTokens(const OnResult& resultCallback);
    void GetWebsocketToken(bool canRenewToken = true);

    /// A request to a path of the service, with the player's token.
    std::shared_ptr<HTTPRequest> MakeRequest(const std::string& method, const std::string& path,
                                             OnRequestFinished callback) const;
    void Send(const std::shared_ptr<HTTPRequest>& request);

    /// Whether a request has worked. One with an old token is sent again with a new one; then its callback is
    /// called again too.
    bool CheckStates(HTTPRequest& request, const HttpAnswer* response);
    static bool CheckStatusCode(const HttpAnswer& response);

    // Start it, once somebody subscribes them.
    void GameManager_OnGameLoaded() { InitializeSoon(); }
    void SocialManager_OnAuthentication(bool) { InitializeSoon(); }

    void OnCreate() override;
    void OnDestroy() override;

private:
    static Task<> Wait(Ref<HTTPRequestManager> self, std::shared_ptr<HTTPRequest> request);
    static bool OnBeforeRedirect(HTTPRequest& request, const HttpAnswer& response);
    bool LogState(const HTTPRequest& request, const HttpAnswer* response) const;
    void InitializeSoon();
    void StoreLogin(const LoginResponseMessage& login, bool isAnonymous = false);
    static void RaiseError(const HttpAnswer* response);

    std::string _webSocketToken;
};

}
