/*
 * Holds no logic, because the type is pure level data.
 */
#include "battle/weapons/base/EffectOnTerrainUpgradeSettings.h"

namespace GameFlow {

COMPONENT(EffectOnTerrainUpgradeSettings)

}
