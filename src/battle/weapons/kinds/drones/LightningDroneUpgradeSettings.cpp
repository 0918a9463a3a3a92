/*
 * Holds just the COMPONENT line of the settings, whose data is in the header.
 */
#include "battle/weapons/kinds/drones/LightningDroneUpgradeSettings.h"

namespace GameFlow {

COMPONENT(LightningDroneUpgradeSettings)

}
