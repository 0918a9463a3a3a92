#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"
#include "online/ActMessages.h"
#include "online/MatchMessages.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)
DECLARE_ENUM(LevelState)
DECLARE_ENUM(MultiplayerEventCodes)
class ActGate;
class BonusBox;
class EffectOnTerrain;
class LevelMultiplayer;

/// Knows the players of the online match, and which of the two devices decides: the master. Starts and ends
/// the match on this device, and adopts the state that the master sends.
class MultiplayerManager : public SingletonComponent<MultiplayerManager> {
    FIELDS(MultiplayerManager, SingletonComponent<MultiplayerManager>, effectOnTerrainPrefabs,
           bonusBoxPrefabs)

public:
    MultiplayerManager();
    ~MultiplayerManager() override;

    /// Raised when the master has sent the state of the match, and when this device has adopted it.
    inline static Event<> OnSync;

    static constexpr bool IsAvaliable = true;  ///< Whether this version of the game has online matches.

    /// Content templates of the effects and crates that can lie on the ground, one for each kind.
    std::vector<Template<EffectOnTerrain>> effectOnTerrainPrefabs;
    std::vector<Template<BonusBox>> bonusBoxPrefabs;

    // The latest online match and its players, which stay here after the match. Empty or null before the
    // first one.
    std::optional<MultiplayerEventMatch> CurrentMatch;
    std::vector<MultiplayerEventPlayer> AllPlayers;
    const MultiplayerEventPlayer* GetPlayer() const;  ///< The player on this device.
    const MultiplayerEventPlayer* GetMasterPlayer() const;
    std::string GetPlayerId() const;  ///< The id of the player on this device, or an empty text.

    /// Returns the player's name, shortened for the screen.
    static std::string GetShownName(const PregameInfoMessage& player);

    /// Whether this device is the master. Also true if there is no online match. To find out whether another
    /// device decides, use IsFollower.
    bool AmIMasterPlayer() const;

    /// Whether an online match is played in which the other device is the master. That device then decides
    /// about health and crates.
    static bool IsFollower();

    // The latest state of the match that the master has sent.
    std::optional<SyncMessage> LastSyncMessage;
    bool WasReturnInMultiplayerGame = false;  ///< True while the player returns to a running match.
    /// Always false. If this were true, the RoomScreen would show a button for returning to the match.
    bool IsPlayerAfterDisconnect = false;

    LevelMultiplayer* GetLevelMultiplayer() const;  ///< The online match, or null if none is played.
    static bool IsInBattle();  ///< Whether a match of any kind is played, or its result is shown.

    ActGate& GetGate() const { return *_gate; }

    // Handle the start of a match, the leaving of a player, and the loss of the connection.
    void HandleStartMatchMessage(const MultiplayerEventMessageStartingMatch& message);
    void HandleLeaveMatchMessage(const MultiplayerEventMessageLeavingMatch& message);
    void HandleDisconnectMatchMessage();

    /// Ignores all further messages about the latest match. If that match hasn't started on this device yet,
    /// it won't start.
    void ForgetMatch();

    void SendPlayerOnlineInfo(bool isOnline) const;
    /// Sends the new ground to the other device, if this device is the master.
    void SendMap(BackgroundType type) const;

    /// Changes this match to the latest state from the master.
    void Sync();
    /// Calls Sync if the master has sent a state that this match hasn't adopted yet, and this device has
    /// shown all shots before it.
    void SyncIfNeeded();

    /// If the master has sent a state of the match that this device hasn't adopted yet, returns the number of
    /// its round. Otherwise returns 0.
    int GetWaitingRound() const;

    void CreateEffectOnTerrain(const MultiplayerEffectOnTerrainInfo& info, SceneObject& parent) const;
    void CreateBonusBox(const BoxInfoMessage& info, SceneObject& parent) const;

    void OnEnable() override;
    void OnDestroy() override;

private:
    void WebsocketsManager_OnEventCall(int key, const ActMessage& message, const std::string& packet);
    void WebsocketsManager_OnActSent(MultiplayerEventCodes code, const Yaml& act);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void GameManager_OnGameFocus(bool hasFocus);

    void TakeMap(const MapInfoMessage& map) const;
    void StartMatch();
    void TakeSync(SyncMessage message);
    void ReturnToMatch();
    void SyncTank(const MultiplayerTankInfo& info, LevelMultiplayer& level) const;
    void NoteDifference(const LevelMultiplayer& level) const;
    void CatchUp(LevelMultiplayer& level) const;
    bool IsDecided() const;
    void LeaveBrokenMatch();

    std::unique_ptr<ActGate> _gate;
    bool isNeedSync = false;  // Whether a state from the master is waiting until this device can adopt it.
};

}
