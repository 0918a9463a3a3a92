#include "battle/weapons/kinds/rays/DiscoBallUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(DiscoBallUpgradeSettings)

}
