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

/// Knows the players of the online match and which of them is the master. Starts and ends the match on this
/// device, and adopts the state that the master sends.
class MultiplayerManager : public SingletonComponent<MultiplayerManager> {
    FIELDS(MultiplayerManager, SingletonComponent<MultiplayerManager>, effectOnTerrainPrefabs,
           bonusBoxPrefabs)

public:
    MultiplayerManager();
    ~MultiplayerManager() override;

    /// Raised when this device has sent the state of the match as the master, or has adopted the master's.
    /// Nothing listens to it.
    inline static Event<> OnSync;

    static constexpr bool IsAvaliable = true;  ///< Whether this version of the game has online matches.

    // One template for each kind of patch, and of crate.
    std::vector<Template<EffectOnTerrain>> effectOnTerrainPrefabs;
    std::vector<Template<BonusBox>> bonusBoxPrefabs;  ///< Only for CreateBonusBox.

    // The latest online match and its players. They stay here after the match, and are empty or null before
    // the first one.
    std::optional<MultiplayerEventMatch> CurrentMatch;
    std::vector<MultiplayerEventPlayer> AllPlayers;
    const MultiplayerEventPlayer* GetPlayer() const;  ///< The player on this device.
    const MultiplayerEventPlayer* GetMasterPlayer() const;
    std::string GetPlayerId() const;  ///< The id of GetPlayer(), or an empty text.

    /// Returns the player's name, shortened for the screen.
    static std::string GetShownName(const PregameInfoMessage& player);

    /// Also true without an online match. To ask whether another device decides, use IsFollower.
    bool AmIMasterPlayer() const;

    /// Whether an online match is played in which the other device is the master.
    static bool IsFollower();

    std::optional<SyncMessage> LastSyncMessage;  ///< The latest state of the match from the master.
    bool WasReturnInMultiplayerGame = false;     ///< True while the player returns to a running match.
    /// Always false. If this were true, the RoomScreen would show a button for returning to the match.
    bool IsPlayerAfterDisconnect = false;

    LevelMultiplayer* GetLevelMultiplayer() const;  ///< Null if no online match is played.
    static bool IsInBattle();  ///< Whether a match of any kind is played, or its result is shown.

    ActGate& GetGate() const { return *_gate; }

    void HandleStartMatchMessage(const MultiplayerEventMessageStartingMatch& message);
    void HandleLeaveMatchMessage(const MultiplayerEventMessageLeavingMatch& message);
    void HandleDisconnectMatchMessage();

    /// Cancels the start of the latest match, and ignores its acts. Only a new state of the match can still
    /// bring the player into it.
    void ForgetMatch();

    void SendPlayerOnlineInfo(bool isOnline) const;
    void SendMap(BackgroundType type) const;  ///< Only the master sends the ground.

    /// Changes this match to the latest state from the master.
    void Sync();
    /// Calls Sync if a state from the master is waiting, and this device has shown all shots before it.
    void SyncIfNeeded();

    /// Returns the turn of the state that is waiting, or 0.
    int GetWaitingRound() const;

    void CreateEffectOnTerrain(const MultiplayerEffectOnTerrainInfo& info, SceneObject& parent) const;
    void CreateBonusBox(const BoxInfoMessage& info, SceneObject& parent) const;  ///< Not called.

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
    bool isNeedSync = false;  // Whether a state from the master is waiting to be adopted.
};

}
