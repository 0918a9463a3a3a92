/*
 * Holds just the COMPONENT line, since the settings are plain data in the header.
 */
#include "battle/weapons/kinds/rays/DiscoBallUpgradeSettings.h"

namespace GameFlow {

COMPONENT(DiscoBallUpgradeSettings)

}
