#include "battle/weapons/kinds/underground/DrillUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(DrillUpgradeSettings)

}
