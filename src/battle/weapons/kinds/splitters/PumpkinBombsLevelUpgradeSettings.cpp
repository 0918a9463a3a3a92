#include "battle/weapons/kinds/splitters/PumpkinBombsLevelUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(PumpkinBombsLevelUpgradeSettings)

}
