#pragma once

#include "battle/BonusBox.h"
#include "engine/core/Enum.h"
#include "foundation/Scheduler.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class Level;
struct ActMessage;
struct BoxInfoMessage;
struct GetBoxInfoMessage;

/// Drops crates between two turns. There are crates with new weapons every few turns, or in the story when
/// the LevelSetup says so. Tanks that have few weapons left get crates with refills.
class BonusManager : public SingletonComponent<BonusManager> {
    FIELDS(BonusManager, SingletonComponent<BonusManager>, bonusBoxTemplate, maxBoxCount,
           afterRightPlayerShotBoxSpawnProbability, boxDropRoundsNumbers)

public:
    /// Seconds from the drop of a crate until the match goes on.
    static constexpr float BONUS_BOX_DELAY = 0.2;
    /// Crates with new weapons land at least this far from all tanks, if possible. Not in the story.
    static constexpr float BONUS_OFFSET_BY_TANK = 700;
    static constexpr float BONUS_SPAWN_Y = 7000;
    /// Crates at random places keep away from both ends of the ground by this percentage of half its width.
    static constexpr int SPAWN_OFFSET_BY_TERRAIN_LENGTH_IN_PERCENT = 10;

    /// Raised once between two turns, when all new crates have been dropped and the next turn can begin.
    inline static Event<> OnAllBoxDropped;
    inline static Event<SceneObject&> OnBoxWasDropped;

    Template<BonusBox> bonusBoxTemplate;
    int maxBoxCount = 0;  ///< No crates with new weapons fall while this many crates are in the match.
    /// Chance in percent that a crate with a new weapon falls one turn early.
    int afterRightPlayerShotBoxSpawnProbability = 50;
    /// A crate with a new weapon falls every 2 * N turns, for each N in this list.
    std::vector<int> boxDropRoundsNumbers;

    std::vector<Ref<BonusBox>> bonusBoxes;  ///< All crates in the match.
    int bonusBoxesDropped = 0;  ///< Number of crates that have fallen since the player left the menu.
    int CounterID = 0;          ///< The ID of the next crate.
    /// The task that raises OnAllBoxDropped after BONUS_BOX_DELAY.
    Scheduler::TaskPointer EventBoxDroppedTask;

    /// Drops a crate. With an owner the crate refills the weapons of that driver, otherwise it holds a new
    /// weapon for anybody.
    BonusBox& CreateBonusBox(const Vec3& position, const std::string& ownerID = "");
    /// Creates a crate that the other device of an online match has dropped.
    BonusBox& CreateBonusBox(const BoxInfoMessage& told);
    void CreateTutorialBonusBox(const Vec3& position);

    /// Remembers a crate that an explosion has destroyed on this device. The other device may still give its
    /// contents to a tank.
    void NoteLost(const BonusBox& box);

    void OnEnable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    void LevelManager_OnRestartLevel();
    void WebsocketsManager_OnEventCall(int key, const ActMessage& message, const std::string& packet);

    void HandOutLost(const GetBoxInfoMessage& gift);
    void DropStoryBoxes(const Level& level);
    void FillStoryBox(BonusBox& box, const Level& level) const;
    bool IsTimeForBox(int round);
    Vec3 FindClearPlace(const Level& level) const;
    void CreateBonusBoxForPlayerTank(const Level& level);
    void Refill(const Level& level);

    int _lastDropBoxRoundNumber = 0;
    std::vector<BoxInfoMessage> _lostBoxes;
};

}
