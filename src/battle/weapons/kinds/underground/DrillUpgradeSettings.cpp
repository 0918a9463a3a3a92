/*
 * Holds the COMPONENT line for level settings that carry a movingDistance.
 */
#include "battle/weapons/kinds/underground/DrillUpgradeSettings.h"

namespace GameFlow {

COMPONENT(DrillUpgradeSettings)

}
