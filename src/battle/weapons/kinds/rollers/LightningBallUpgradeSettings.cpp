/*
 * Adds no logic; the per-level rolling distances are data in the header.
 */
#include "battle/weapons/kinds/rollers/LightningBallUpgradeSettings.h"

namespace GameFlow {

COMPONENT(LightningBallUpgradeSettings)

}
