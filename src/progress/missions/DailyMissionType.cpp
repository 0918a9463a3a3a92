#include "progress/missions/DailyMissionType.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"

#include <algorithm>

namespace GameFlow {

bool DailyMissionTypeExtension::CanBeCompleted(DailyMissionType type) {
    return type != DailyMissionType::BuyTanks ||
           std::ranges::any_of(
               ContentManager::Instance().allTanks,
               [](const Template<GUITank>& tank) {
                   return !tank->IsBought() &&
                          (tank->buyType == TankShopType::Usual ||
                           ContentManager::Instance().IsAvailableTankForPlay(tank->type));
               });
}

}
