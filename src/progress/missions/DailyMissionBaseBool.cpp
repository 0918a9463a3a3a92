/*
 * Sets the goal to 1 after the base class has drawn the reward, so that a single SetValue(1)
 * completes the mission.
 */
#include "progress/missions/DailyMissionBaseBool.h"

namespace GameFlow {

COMPONENT(DailyMissionBaseBool)

void DailyMissionBaseBool::Generate(int cell) {
    DailyMissionBase::Generate(cell);
    SetNecessaryValue(1);
}

int DailyMissionBaseBool::GenerateWithAppropriateReward(int cell) {
    const int index = DailyMissionBase::GenerateWithAppropriateReward(cell);
    SetNecessaryValue(1);
    return index;
}

}
