#include "battle/weapons/kinds/drones/LightningDroneUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(LightningDroneUpgradeSettings)

}
