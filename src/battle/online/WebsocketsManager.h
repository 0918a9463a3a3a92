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

/// The one connection to the server for matches against others. It opens soon after the start and comes back
/// by itself. What other players send may be anything, so their acts pass the ActGate.
class WebsocketsManager : public SingletonComponent<WebsocketsManager> {
    FIELDS(WebsocketsManager, SingletonComponent<WebsocketsManager>, serverUriDebug, serverUriProduction)

public:
    /// An act is due: its number, what all acts have in common, and the event as it was received. Whoever
    /// knows the number reads the rest:
    ///
    ///     if (key == int(MultiplayerEventCodes::Emoji))
    ///         Show(WebsocketsManager::ReadAct<EmojiMessage>(packet));
    inline static Event<int, const ActMessage&, const std::string&> OnEventCall;

    inline static Event<MultiplayerEventCodes, const Yaml&> OnActSent;  ///< Also if it is lost.

    inline static DateTime LevelStartTime;  ///< When the server has found the last opponent.

    // Where the server is. The start option --server leads to another one.
    std::string serverUriDebug;
    std::string serverUriProduction;

    bool isNeedShowNoNetworkPopup = true;  ///< Whether somebody wants to hear of a lost connection.

    bool IsConnecting() const { return _isConnecting; }  ///< Whether messages arrive.
    const std::string& GetGeneratedDeviceID() const {
        return _generatedDeviceID;
    }                              ///< This player, in matches.
    double GetServerTime() const;  ///< Milliseconds since 1970.
    std::string GetServerUri() const;

    void Connect();
    void Disconnect(bool isUserAction);

    /// To the other player. Lost if there is no connection.
    template<typename Message>
    void SendAct(MultiplayerEventCodes code, Message message) {
        message.key = int(code);
        SendWrittenAct(code, engine::Write(message));
    }

    void SendMatchEvent();  ///< Asks for an opponent, and shows that.
    bool IsSearching() const { return _isSearching; }
    void SearchAgain() const;     ///< The one who was found has left at once.
    static void HideSearch();     ///< There is one.
    void SendMatchFinishEvent();  ///< The match is over.
    void SendMatchmakingAnalyticsEvent(const std::string& result) const;

    /// Hands an act to all who listen, if the gate lets it pass.
    void HandleMultiplayerEventMessage(const ActMessage& message, const std::string& packet) const;

    /// The argument of an event like ["act",{...}].
    static std::string PayloadToJson(const std::string& payload, const std::string& eventName);
    static std::string PayloadToJson(const std::string& payload);

    template<typename Message>
    static Message ReadAct(const std::string& packet) {
        return JsonConvert::DeserializeObject<Message>(PayloadToJson(packet, "act"));
    }

    /// The argument of an event; nothing if it is not what the game sends. The first such one of a match is
    /// logged.
    static std::optional<Yaml> ReadSound(const std::string& packet, const std::string& eventName);

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    template<typename Message>
    static std::optional<Message> Read(const std::string& packet, const char* eventName) {
        const std::optional<Yaml> message = ReadSound(packet, eventName);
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
    bool _hasRefusedMessage = false;  // In this match.
    std::string _generatedDeviceID;
    DateTime _matchmakingStartTime;
};

}
