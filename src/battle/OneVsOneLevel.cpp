/*
 * Gives both teams their weapons in the same way, by passing on every tank to Level as if it
 * weren't on the right.
 */
#include "battle/OneVsOneLevel.h"

#include "battle/tanks/Tank.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

COMPONENT(OneVsOneLevel)

void OneVsOneLevel::SetAvailableWeapons(Tank& tank, bool, const std::vector<WeaponBarInfo>& weaponInfos) {
    Level::SetAvailableWeapons(tank, false, weaponInfos);
}

}
