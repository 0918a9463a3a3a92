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

/// Lets crates fall between two turns: new weapons every few rounds, and whatever a tank has used up.
class BonusManager : public SingletonComponent<BonusManager> {
    FIELDS(BonusManager, SingletonComponent<BonusManager>, bonusBoxTemplate, maxBoxCount,
           afterRightPlayerShotBoxSpawnProbability, boxDropRoundsNumbers)

public:
    static constexpr float BONUS_BOX_DELAY = 0.2;       ///< Seconds before the match goes on.
    static constexpr float BONUS_OFFSET_BY_TANK = 700;  ///< New weapons land no closer to a tank.
    static constexpr float BONUS_SPAWN_Y = 7000;
    static constexpr int SPAWN_OFFSET_BY_TERRAIN_LENGTH_IN_PERCENT =
        10;  ///< Nothing lands on the outer part.

    inline static Event<> OnAllBoxDropped;  ///< The match can go on.
    inline static Event<SceneObject&> OnBoxWasDropped;

    Template<BonusBox> bonusBoxTemplate;
    int maxBoxCount = 0;                               ///< While so many lie there, no new weapons come.
    int afterRightPlayerShotBoxSpawnProbability = 50;  ///< Percent, to come a round early.
    std::vector<int> boxDropRoundsNumbers;             ///< N: new weapons come every 2 × N rounds.

    std::vector<Ref<BonusBox>> bonusBoxes;  ///< Those in the match.
    int bonusBoxesDropped = 0;
    int CounterID = 0;
    Scheduler::TaskPointer EventBoxDroppedTask;  ///< Will let the match go on.

    /// One that refills a tank belongs to its driver, one with a new weapon to nobody.
    BonusBox& CreateBonusBox(const Vec3& position, const std::string& ownerID = "");
    BonusBox& CreateBonusBox(const BoxInfoMessage& told);  ///< That the other device has.
    void CreateTutorialBonusBox(const Vec3& position);

    /// A blast has hit one on this device. The master may hand it out all the same.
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
