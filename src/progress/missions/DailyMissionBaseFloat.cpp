/*
 * Picks the goal from a list of amounts: Generate draws it independently of the reward, the other
 * method takes the one that belongs to the reward.
 */
#include "progress/missions/DailyMissionBaseFloat.h"

#include "foundation/extensions/ArrayExtension.h"

#include <cmath>

namespace GameFlow {

COMPONENT(DailyMissionBaseFloat)

void DailyMissionBaseFloat::Generate(int cell) {
    DailyMissionBase::Generate(cell);
    SetNecessaryValue(ArrayExtension::RandomObject(possibleValue));
}

int DailyMissionBaseFloat::GenerateWithAppropriateReward(int cell) {
    const int index = DailyMissionBase::GenerateWithAppropriateReward(cell);
    // The list needs an entry for the drawn index, since at() throws otherwise.
    SetNecessaryValue(possibleValue.at(index));
    return index;
}

std::string DailyMissionBaseFloat::GetDescriptionNumber() const {
    // Rounds to a whole number: a goal of 3000 with a divider of 1000 is shown as 3.
    return divider == 0 ? DailyMissionBase::GetDescriptionNumber()
                        : std::to_string(int(std::nearbyint(GetNecessaryValue() / divider)));
}

}
