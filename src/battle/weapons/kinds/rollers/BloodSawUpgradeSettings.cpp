/*
 * Only makes the level settings of BloodSaw available as a component.
 */
#include "battle/weapons/kinds/rollers/BloodSawUpgradeSettings.h"

namespace GameFlow {

COMPONENT(BloodSawUpgradeSettings)

}
