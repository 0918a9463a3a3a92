#pragma once

#include "engine/core/Enum.h"
#include "engine/net/SocketIo.h"
#include "foundation/DateTime.h"
#include "foundation/JsonConvert.h"
#include "foundation/SingletonComponent.h"
#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
struct PregameInfoMessage;

/// The connection to the server for online matches. It opens soon after the start of the game, and again by
/// itself when it is lost.
class WebsocketsManager : public SingletonComponent<WebsocketsManager> {
    FIELDS(WebsocketsManager, SingletonComponent<WebsocketsManager>, serverUriDebug, serverUriProduction)

public:
    /// Raised for each act that the ActGate accepts. Passes the key of the act, the fields that all acts
    /// have, and the whole event as JSON. Subscribers read the act that belongs to the key:
    ///
    ///     if (key == int(MultiplayerEventCodes::Emoji))
    ///         Show(WebsocketsManager::ReadAct<EmojiMessage>(packet));
    inline static Event<int, const ActMessage&, const std::string&> OnEventCall;

    /// Raised for each act that this device sends, even if there is no connection.
    inline static Event<MultiplayerEventCodes, const Yaml&> OnActSent;

    inline static DateTime LevelStartTime;  ///< The time at which the server found the latest opponent.

    // Addresses of the server. The option --server replaces them.
    std::string serverUriDebug;
    std::string serverUriProduction;

    /// Whether the player is told when a match loses the connection. False after Disconnect.
    bool isNeedShowNoNetworkPopup = true;

    bool IsConnecting() const { return _isConnecting; }  ///< Whether there is a connection to the server.
    /// The id of this player in matches.
    const std::string& GetGeneratedDeviceID() const { return _generatedDeviceID; }
    double GetServerTime() const;  ///< The present time in milliseconds since 1970, by this device's clock.
    std::string GetServerUri() const;

    void Connect();
    void Disconnect(bool isUserAction);

    /// Sends an act to the other player. Without a connection the act is lost.
    template<typename Message>
    void SendAct(MultiplayerEventCodes code, Message message) {
        message.key = int(code);
        SendWrittenAct(code, engine::Write(message));
    }

    void SendMatchEvent();  ///< Asks the server for an opponent, and shows the search.
    bool IsSearching() const { return _isSearching; }
    /// Asks again for an opponent, for example because the previous one has left at once.
    void SearchAgain() const;
    static void HideSearch();     ///< Called when the match begins.
    void SendMatchFinishEvent();  ///< Reports the end of the match to the server.
    void SendMatchmakingAnalyticsEvent(const std::string& result) const;

    /// Gives an act to the ActGate.
    void HandleMultiplayerEventMessage(const ActMessage& message, const std::string& packet) const;

    /// Returns the argument of a socket event like ["act",{...}].
    static std::string PayloadToJson(const std::string& payload, const std::string& eventName);
    /// Returns the text without its first and last character, the square brackets. Not called.
    static std::string PayloadToJson(const std::string& payload);

    template<typename Message>
    static Message ReadAct(const std::string& packet) {
        return JsonConvert::DeserializeObject<Message>(PayloadToJson(packet, "act"));
    }

    /// Returns the argument of a socket event, or nothing if its form is wrong.
    static std::optional<Yaml> ReadValidMessage(const std::string& packet, const std::string& eventName);

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    template<typename Message>
    static std::optional<Message> Read(const std::string& packet, const char* eventName) {
        const std::optional<Yaml> message = ReadValidMessage(packet, eventName);
        return message ? std::optional(engine::Json::Deserialize<Message>(*message)) : std::nullopt;
    }

    void SendWrittenAct(MultiplayerEventCodes code, Yaml act) const;
    void StartConnecting();
    void RegisterCallbacks();
    PregameInfoMessage DescribePlayer() const;

    void Socket_OnConnect(const std::string& payload);
    void Socket_OnDisconnect(const std::string& payload);
    void Socket_OnStartMatch(const std::string& payload);
    void Socket_OnLeaveMatch(const std::string& payload);
    void Socket_OnAct(const std::string& payload);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    std::unique_ptr<SocketIo> _socket;
    bool _isConnecting = false;
    bool _isSearching = false;
    bool _hasRefusedMessage = false;  // Whether this match has already logged a wrong event.
    std::string _generatedDeviceID;
    DateTime _matchmakingStartTime;
};

}
