#include "battle/weapons/kinds/rollers/LightningBallUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(LightningBallUpgradeSettings)

}
