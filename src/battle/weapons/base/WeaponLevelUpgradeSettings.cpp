#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(WeaponLevelUpgradeSettings)

}
