/*
 * Holds just the COMPONENT line; the lookup by level, counted from 1, is in the header.
 */
#include "battle/weapons/kinds/splitters/PumpkinBombsLevelUpgradeSettings.h"

namespace GameFlow {

COMPONENT(PumpkinBombsLevelUpgradeSettings)

}
