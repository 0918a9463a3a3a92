#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"
#include "online/HTTPRequest.h"

namespace GameFlow {

/// Logs the player in at the account service and stores the tokens of the login. Initialize starts the login,
/// but the game doesn't call it yet. After OnSuccessfulLogin, AccountManager can send requests.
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

    inline static bool playWithoutNetwork = false;  ///< For developers: works without an account.

    std::string server_URL;  ///< Address of the account service. Must end with "/".
    int maxConnectionPerServer = 4;
    bool keepAliveDefaultValue = true;
    bool isCachingDisabled = true;      ///< Has no effect: the game never caches answers.
    float maxConnectionIdleTime = 120;  ///< Seconds until an unused connection is closed.
    bool isCookiesEnabled = true;
    int cookieJarSize = 10485760;        ///< Largest size of the stored cookies in bytes.
    bool enablePrivateBrowsing = false;  ///< If true, cookies are not stored when the game ends.
    float connectTimeout = 20;           ///< The most seconds to wait for a connection.
    float requestTimeout = 60;
    bool isEnableProxy = false;
    std::string proxyUri;

    // The player's ids and tokens at the account service. Saved on the device, the tokens encrypted.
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

    // Ways to log in. After a success, each asks for the WebSocket token, whose arrival raises
    // OnSuccessfulLogin. The nickname is ignored.
    void Initialize();  ///< Logs the player in, if the device has stored no login.
    void TryRegisterNewUser(const OnResult& resultCallback);
    void AnonymousRegisterRequest(const std::string& nickname, const OnRequestFinished& callback,
                                  const OnResult& resultCallback);
    void AnonymousLoginRequest(const OnResult& resultCallback);
    void LoginOrJoinWithGamecenterRequest(const OnResult& resultCallback, bool isJoin);
    void LoginWithFacebookRequest(const OnRequestFinished& callback, const OnResult& resultCallback);
    void JoinFacebookAccountRequest(const OnRequestFinished& callback);

    /// Replaces expired tokens. If the service refuses new ones, logs the player out.
    void UpdateTokens(const OnResult& resultCallback);
    void GetWebsocketToken(bool canRenewToken = true);

    /// Creates a request to a path of the service, with the player's token.
    std::shared_ptr<HTTPRequest> MakeRequest(const std::string& method, const std::string& path,
                                             OnRequestFinished callback) const;
    void Send(const std::shared_ptr<HTTPRequest>& request);

    /// Returns whether a request has succeeded. If its token has expired, gets a new one and sends the
    /// request again; then its callback is called a second time.
    bool CheckStates(HTTPRequest& request, const HttpAnswer* response);
    static bool CheckStatusCode(const HttpAnswer& response);

    // Start the login after a moment. Not called yet.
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
