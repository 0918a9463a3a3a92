#include "battle/OneVsOneLevel.h"

#include "battle/tanks/Tank.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

COMPONENT(OneVsOneLevel)

void OneVsOneLevel::FillListTankTypes() {
    Level::FillListTankTypes();
    const Tank& first = *firstTeamTanks.front();
    for (const Ref<Tank>& tank : secondTeamTanks) {
        tank->healthPointsByLevel = first.healthPointsByLevel;
        tank->damageMultiplier = first.damageMultiplier;
        tank->SetCurrentTankLevel(first.GetCurrentTankLevel());
        tank->InitializeTank();
    }
}

void OneVsOneLevel::SetAvailableWeapons(Tank& tank, bool, const std::vector<WeaponBarInfo>& weaponInfos) {
    Level::SetAvailableWeapons(tank, false, weaponInfos);
}

}
