/*
 * Keeps the socket connection to the match server and passes its events on to the match code. The
 * socket is created a short time after the start, and its callbacks then maintain two shared
 * flags: _isConnecting decides whether anything may be sent, and _isSearching keeps a search for
 * an opponent alive across a lost connection or a refused start. Messages about the start and the
 * end of a match go to MultiplayerManager, and acts go to its ActGate. A return from a match to
 * the menu closes the connection and opens it again.
 */
#include "battle/online/WebsocketsManager.h"

#include "battle/match/RoundHalfToEven.h"
#include "battle/online/ActGate.h"
#include "battle/online/LevelMultiplayer.h"
#include "battle/online/MultiplayerManager.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "engine/net/Http.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/GameState.h"
#include "foundation/Scheduler.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "online/DeviceInfoMultiplayer.h"
#include "online/KorvaneEncoder.h"
#include "online/MatchMessages.h"
#include "online/MultiplayerManagerSettings.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/platform/IGameServices.h"

namespace GameFlow {

COMPONENT(WebsocketsManager)

namespace {

// Also the pause before the search is repeated when a startMatch message can't be used.
constexpr float SecondsBeforeConnecting = 2;
constexpr const char* SearchPopup = "MatchSearchPopup";

/// What is logged for an event of the socket, with and without additional data.
struct EventTexts {
    const char* event;
    // The payload is appended directly to this text, so it ends with a separator.
    const char* withPayload;
    const char* without;
};
// The callbacks of the socket keep references to these entries, so the table must live as long as
// the program.
constexpr EventTexts LoggedEvents[] = {
    {"connecting", "OnConnectingToSocket: ", "OnConnectingToSocket"},
    {"reconnect", "RECONNECT: ", "====== OnRecoonect"},
    {"reconnecting", "RECONNECTING: ", "====== RECONNECTING"},
    {"reconnect_attempt", "RECONNECT ATTEMPT: ", "====== RECONNECT ATTEMPT"},
    {"reconnect_failed", "RECONNECT FAILED: ", "====== RECONNECT FAILED"},
    {"connect_error", "OnConnectionError: ", "OnConnectionError"},
};

void LogEvent(const char* withPayload, const char* without, const std::string& payload) {
    CustomDebug::Log(payload.empty() ? without : withPayload + payload);
}

}

void WebsocketsManager::OnEnable() {
    Listen(GameManager::OnGameStateChanged, &WebsocketsManager::GameManager_OnGameStateChanged);
}

void WebsocketsManager::OnStart() {
    Scheduler::Instance().CallMethodWithDelay(
        this, [this] { StartConnecting(); }, SecondsBeforeConnecting);
}

void WebsocketsManager::OnDisable() {
    isNeedShowNoNetworkPopup = false;  // The game is closing, so no message can open any more.
    if (_socket)
        _socket->Close();
}

// A delayed call captures this object and must not run after its end. The scheduler may already be
// gone when the game closes, so it isn't created anew here.
void WebsocketsManager::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

// Calculated from this device's own UTC clock. The server isn't asked, so the result depends on
// how that clock is set.
double WebsocketsManager::GetServerTime() const {
    static const DateTime Year1970(1970, 1, 1, 0, 0, 0, DateTime::Kind::Utc);
    return (DateTime::UtcNow() - Year1970) * 1000;
}

// An address from the device's options takes precedence over both built-in ones.
std::string WebsocketsManager::GetServerUri() const {
    std::string address = Device::Get().options.server;
    if (address.empty())
        address = CustomDebug::IsEnabled() ? serverUriDebug : serverUriProduction;
    // Without its final slashes, an address needs only one check for the path: "host/" and
    // "host/socket.io/" both end up as "host/socket.io/".
    while (address.ends_with('/'))
        address.pop_back();
    return address + (address.ends_with("/socket.io") ? "/" : "/socket.io/");
}

// Creates the socket, which then opens the connection by itself.
void WebsocketsManager::StartConnecting() {
    _generatedDeviceID = Device::Get().GetId();
    const std::string query =
        Http::ToForm({{"deviceId", _generatedDeviceID}, {"device", DeviceInfoMultiplayer::GetDeviceKey()}});
    _socket = std::make_unique<SocketIo>(GetServerUri() + "?" + query);
    _socket->encode = &KorvaneEncoder::Encode;
    RegisterCallbacks();
}

void WebsocketsManager::RegisterCallbacks() {
    // Connect can be called before the delayed StartConnecting has created the socket.
    if (!_socket)
        return;
    for (const EventTexts& texts : LoggedEvents)
        _socket->On(
            texts.event,
            [&texts](const std::string& payload) { LogEvent(texts.withPayload, texts.without, payload); });
    _socket->On(
        "error",
        [](const std::string& message) { CustomDebug::Log("Exception in an event handler! " + message); });
    _socket->On(
        "connect", [this](const std::string& payload) { Socket_OnConnect(payload); });
    _socket->On(
        "disconnect", [this](const std::string& payload) { Socket_OnDisconnect(payload); });
    _socket->On(
        "startMatch", [this](const std::string& payload) { Socket_OnStartMatch(payload); });
    _socket->On(
        "leaveMatch", [this](const std::string& payload) { Socket_OnLeaveMatch(payload); });
    _socket->On("act", [this](const std::string& payload) { Socket_OnAct(payload); });
}

// Before the socket exists, this only sets the flag, and StartConnecting opens the connection
// later.
void WebsocketsManager::Connect() {
    if (_socket)
        _socket->Open();
    RegisterCallbacks();
    isNeedShowNoNetworkPopup = true;
}

void WebsocketsManager::Disconnect(bool isUserAction) {
    // Must come before the socket is closed, because the event is sent only while _isConnecting is
    // true.
    if (isUserAction)
        SendMatchmakingAnalyticsEvent("left");
    // Both flags are cleared before Close: a disconnect that follows is then not reported as a
    // network failure, and the next connect doesn't resume the search.
    isNeedShowNoNetworkPopup = false;
    _isSearching = false;
    MultiplayerManager::Instance().ForgetMatch();
    if (_socket)
        _socket->Close();
}

// Connects to the server again on each return to the menu, so that nothing is left of the match.
void WebsocketsManager::GameManager_OnGameStateChanged(GameState previous, GameState state) {
    // Only the end of a match counts: Game to Menu and Result to Menu pass, while Game to Result
    // doesn't.
    if ((previous != GameState::Result && previous != GameState::Game) || state != GameState::Menu)
        return;
    Disconnect(false);
    Connect();
}

void WebsocketsManager::SendWrittenAct(MultiplayerEventCodes code, Yaml act) const {
    // Listeners are told even without a connection. This has to happen before the act is moved
    // into the socket's message.
    OnActSent(code, act);
    if (_isConnecting)
        _socket->Send("act", {std::move(act)}, {});
}

PregameInfoMessage WebsocketsManager::DescribePlayer() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const LevelManager& match = LevelManager::Instance();
    const IGameServices* services = GetScene().GetContainer().Find<IGameServices>();
    PregameInfoMessage player;
    player.nickname = services ? services->GetLocalUserName() : "";
    if (player.nickname.empty())
        player.nickname = PregameInfoMessage::NoNickname;
    // Each request gets newly generated seeds, also when the same search is repeated.
    player.RandomSeeds = LevelMultiplayer::GenerateRandomSeeds();
    // The two lists belong together by index: WeaponLevels[i] is the level of WeaponTypes[i].
    for (const WeaponBarInfo& weapon : match.currentSessionWeaponLeftPlayer) {
        player.WeaponTypes.push_back(int(weapon.type));
        player.WeaponLevels.push_back(progress.GetWeaponLevel(weapon.type));
    }
    player.TankType = int(match.currentSessionTankTypeLeftPlayer);
    player.TankLevel = progress.GetTankLevel(match.currentSessionTankTypeLeftPlayer);
    player.contentVersion = MultiplayerManagerSettings::Instance().GetMultiplayerContentVersion();
    return player;
}

void WebsocketsManager::SendMatchEvent() {
    if (!_isConnecting)
        return;
    static_cast<Popup&>(UiManager::Instance().Get(SearchPopup)).Show(AnalyticsKeys::PopupShowReasonStartGame);
    // Set here and not in SearchAgain, so that the reported waiting time includes all repetitions
    // of the search.
    _matchmakingStartTime = DateTime::Now();
    _isSearching = true;
    SearchAgain();
}

// Uses the socket without a check, so callers must make sure that the connection is open.
void WebsocketsManager::SearchAgain() const {
    _socket->EmitWithAnswer([](const std::string& answer) { CustomDebug::Log("MatchCallBack: " + answer); },
                            "match", MatchRequest{DescribePlayer()});
}

void WebsocketsManager::HideSearch() {
    Instance()._isSearching = false;
    if (UiGeneralWidget* search = UiManager::Instance().IsWidgetCreated(*Type::FindAll(SearchPopup).front()))
        static_cast<Popup*>(search)->Hide(AnalyticsKeys::PopupShowReasonStartGame);
}

void WebsocketsManager::SendMatchFinishEvent() {
    if (_isConnecting)
        _socket->Emit("finish", MatchFinish());
}

void WebsocketsManager::SendMatchmakingAnalyticsEvent(const std::string& result) const {
    if (!_isConnecting)
        return;
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::MATCHMAKING,
        {{"wait_time", RoundHalfToEven(DateTime::Now() - _matchmakingStartTime)},
         {"game_mode", AnalyticsKeys::ParametersKeys::MODE_NAME_MULTIPLAYER},
         {"result", result}},
        FirebaseAndAppmetrica);
}

// For "act" the data starts at 3 + 4 = 7. The payload ["act",{"a":1}] has 15 characters, so 15 - 7
// - 1 = 7 are kept: {"a":1}. An event without data, ["act"], gives an empty text.
std::string WebsocketsManager::PayloadToJson(const std::string& payload, const std::string& eventName) {
    const std::size_t start = eventName.size() + 4;  // Skips the beginning of the payload: ["eventName",
    return payload.size() <= start ? "" : payload.substr(start, payload.size() - start - 1);
}

// Removes only the outer brackets, so the name of an event would stay in the text.
std::string WebsocketsManager::PayloadToJson(const std::string& payload) {
    return payload.size() < 2 ? "" : payload.substr(1, payload.size() - 2);
}

// Logs only the first wrong message of a match: a device that sends one usually sends many.
std::optional<Yaml> WebsocketsManager::ReadValidMessage(const std::string& packet,
                                                        const std::string& eventName) {
    // A text that can't be parsed and a message that fails IsValidMessage both continue to the log
    // below and give an empty result.
    try {
        Yaml message = Json::Parse(PayloadToJson(packet, eventName));
        if (IsValidMessage(eventName, message))
            return message;
    } catch (const std::exception&) {
    }
    // The exchange sets the flag and returns its old value, so only the first call gets here with
    // false. Socket_OnStartMatch clears the flag again.
    if (!std::exchange(Instance()._hasRefusedMessage, true))
        Log::Error(
            "The server or the other device has sent a message in a wrong form. The first one is in the "
            "event \"" +
            eventName + '"');
    return {};
}

void WebsocketsManager::Socket_OnConnect(const std::string& payload) {
    // Despite its name, this is true for as long as the connection is open, until
    // Socket_OnDisconnect.
    _isConnecting = true;
    LogEvent("OnConnectToSocket: ", "====== OnConnectToSocket", payload);
    if (_isSearching)  // Searches again, because the server forgets the search when the connection is lost.
        SearchAgain();
}

void WebsocketsManager::Socket_OnDisconnect(const std::string& payload) {
    _isConnecting = false;
    LogEvent("OnDisconnectToSocket: ", "====== OnDisconnectToSocket", payload);
    // The flag is false after Disconnect and OnDisable, so a connection that the game closes
    // itself isn't treated as lost.
    if (isNeedShowNoNetworkPopup)
        MultiplayerManager::Instance().HandleDisconnectMatchMessage();
}

void WebsocketsManager::Socket_OnStartMatch(const std::string& payload) {
    LevelStartTime = DateTime::Now();
    LogEvent("OnStartMatch: ", "====== OnStartMatch", payload);
    _hasRefusedMessage = false;
    const auto message = Read<MultiplayerEventMessageStartingMatch>(payload, "startMatch");
    // A start that can't be read, or whose players aren't different, doesn't begin a match. The
    // search goes on after a pause instead of flooding the server with requests.
    if (!message || !message->HasDifferentPlayers()) {
        Scheduler::Instance().CallMethodWithDelay(
            this,
            [this] {
                // Checked when the delay is over, because the player may have cancelled or the
                // connection may have been lost in the meantime.
                if (_isSearching && _isConnecting)
                    SearchAgain();
            },
            SecondsBeforeConnecting);
        return;
    }
    MultiplayerManager::Instance().HandleStartMatchMessage(*message);
    SendMatchmakingAnalyticsEvent("matched");
}

void WebsocketsManager::Socket_OnLeaveMatch(const std::string& payload) {
    CustomDebug::LogWarning("Event OnLeaveMatch");
    CustomDebug::LogWarning(payload.empty() ? "====== OnLeaveMatch" : "OnLeaveMatch!!!: " + payload);
    if (const auto message = Read<MultiplayerEventMessageLeavingMatch>(payload, "leaveMatch"))
        MultiplayerManager::Instance().HandleLeaveMatchMessage(*message);
}

void WebsocketsManager::Socket_OnAct(const std::string& payload) {
    // The block also covers the handling of the act, so a std::invalid_argument thrown there drops
    // the act too. Other exceptions leave this method.
    try {
        // ActMessage is only the common part of an act. The whole payload goes along, because
        // receivers read the concrete type from the packet with ReadAct, such as FireMessage in
        // OnlineShots.
        HandleMultiplayerEventMessage(
            JsonConvert::DeserializeObject<ActMessage>(PayloadToJson(payload, "act")), payload);
    } catch (const std::invalid_argument&) {  // Ignores incomplete messages.
    }
}

void WebsocketsManager::HandleMultiplayerEventMessage(const ActMessage& message,
                                                      const std::string& packet) const {
    MultiplayerManager::Instance().GetGate().Receive(message, packet);
}

}
