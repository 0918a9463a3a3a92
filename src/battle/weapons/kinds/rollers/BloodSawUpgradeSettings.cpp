#include "battle/weapons/kinds/rollers/BloodSawUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(BloodSawUpgradeSettings)

}
