#pragma once

#include "battle/BonusBox.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Lets crates fall between two turns.
class BonusManager : public SingletonComponent<BonusManager> {
    FIELDS(BonusManager, SingletonComponent<BonusManager>, bonusBoxTemplate, maxBoxCount,
           afterRightPlayerShotBoxSpawnProbability, boxDropRoundsNumbers)

public:
    inline static Event<> OnAllBoxDropped;  ///< The match can go on.
    inline static Event<SceneObject&> OnBoxWasDropped;

    Template<BonusBox> bonusBoxTemplate;
    int maxBoxCount = 0;  ///< No new weapons fall while so many crates lie there.
    int afterRightPlayerShotBoxSpawnProbability = 50;  ///< Percent, in the round before the regular one.
    std::vector<int> boxDropRoundsNumbers;             ///< Every 2 × N rounds.

    std::vector<Ref<BonusBox>> bonusBoxes;  ///< That lie or fall in the match.
    int bonusBoxesDropped = 0;
    int CounterID = 0;

    BonusBox& CreateBonusBox(const Vec3& position, bool isRegular, const std::string& ownerID,
                             int boxID = -1);
    void CreateTutorialBonusBox(const Vec3& position);
};

}
