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

/// Who plays in the online match, and which of the two devices decides: the master. It begins and ends the
/// match on this device, and brings it to the state of the master's.
class MultiplayerManager : public SingletonComponent<MultiplayerManager> {
    FIELDS(MultiplayerManager, SingletonComponent<MultiplayerManager>, effectOnTerrainPrefabs,
           bonusBoxPrefabs)

public:
    MultiplayerManager();
    ~MultiplayerManager() override;

    inline static Event<> OnSync;  ///< The match is as the master tells it now, on both devices.

    static constexpr bool IsAvaliable = true;  ///< Whether the game can be played online at all.

    std::vector<Template<EffectOnTerrain>>
        effectOnTerrainPrefabs;  ///< What may lie on the ground, one of a kind.
    std::vector<Template<BonusBox>> bonusBoxPrefabs;

    // The last match; it stays when it is over. Null if there was none.
    std::optional<MultiplayerEventMatch> CurrentMatch;
    std::vector<MultiplayerEventPlayer> AllPlayers;
    const MultiplayerEventPlayer* GetPlayer() const;  ///< The one at this device,
    const MultiplayerEventPlayer* GetMasterPlayer() const;
    std::string GetPlayerId() const;  ///< or an empty text.

    /// As much of his name as others get to read.
    static std::string GetShownName(const PregameInfoMessage& player);

    /// Also true when nobody else is there. Ask first whether the match is online, or use IsFollower.
    bool AmIMasterPlayer() const;

    /// Whether an online match is played in which the other device decides. It then tells what happens to
    /// health and crates.
    static bool IsFollower();

    // What the master has said last.
    std::optional<SyncMessage> LastSyncMessage;
    bool WasReturnInMultiplayerGame = false;  ///< The player comes back into a match that runs.
    bool IsPlayerAfterDisconnect = false;     ///< Only the older screens ask for it.

    LevelMultiplayer* GetLevelMultiplayer() const;  ///< Null if no online match is played.
    static bool IsInBattle();                       ///< Of any kind, or at its result.

    ActGate& GetGate() const { return *_gate; }

    // What the server tells.
    void HandleStartMatchMessage(const MultiplayerEventMessageStartingMatch& message);
    void HandleLeaveMatchMessage(const MultiplayerEventMessageLeavingMatch& message);
    void HandleDisconnectMatchMessage();

    /// Nothing that was said of the last match counts any more, and none begins.
    void ForgetMatch();

    void SendPlayerOnlineInfo(bool isOnline) const;
    void SendMap(BackgroundType type) const;  ///< The master has drawn the ground.

    /// Brings this match to the state of the last message,
    void Sync();
    void SyncIfNeeded();  ///< or of one that came before this device was so far.

    /// The round of a message that still waits, or 0.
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
    bool isNeedSync = false;  // A message waits for the turn that it is about.
};

}
