/*
 * Decides from the player's tanks and weapons whether a kind of mission can still be completed.
 * Two kinds can run out, buying tanks and upgrading, and each has its own check.
 */
#include "progress/missions/DailyMissionType.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

namespace {

// One tank is enough. A bought tank does not count; one not yet bought counts if it is of the
// usual shop type or available for play.
bool IsAnyTankForSale() {
    return std::ranges::any_of(
        ContentManager::Instance().allTanks,
        [](const Template<GUITank>& tank) {
            return !tank->IsBought() && (tank->buyType == TankShopType::Usual ||
                                         ContentManager::Instance().IsAvailableTankForPlay(tank->type));
        });
}

// Looks at opened tanks first and at opened weapons only if all those tanks are at their best
// level.
bool IsAnythingBelowItsBestLevel() {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    return std::ranges::any_of(progress.GetOpenedTanks(),
                               [&](TankType type) { return !content.GetTankByType(type)->IsMaxLevel(); }) ||
           std::ranges::any_of(progress.GetOpenedWeapons(), [&](WeaponType type) {
               // An opened weapon type without an entry in the content is skipped, not taken as
               // something to upgrade.
               const GUIWeapon* weapon = content.GetWeaponByType(type);
               return weapon && !weapon->IsMaxLevel();
           });
}

}

bool DailyMissionTypeExtension::CanBeCompleted(DailyMissionType type) {
    switch (type) {
        case DailyMissionType::BuyTanks:
            return IsAnyTankForSale();
        case DailyMissionType::UpgradeSomething:
            return IsAnythingBelowItsBestLevel();
        // The other kinds do not depend on what the player owns, so a new kind that can run out
        // needs its own case above.
        default:
            return true;
    }
}

}
