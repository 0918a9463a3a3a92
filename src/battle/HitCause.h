#pragma once

#include "engine/core/Ref.h"

#include <memory>

namespace GameFlow {

class Mine;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// What dealt a hit. Anything of it can be missing:
///
///     level.Explode(damage, {.weapon = this});
struct HitCause {
    engine::Ref<WeaponGeneral> weapon = {};
    std::shared_ptr<const WeaponOnTerrainInfo> terrainWeaponInfo = {};  ///< Fire, acid and the like.
    engine::Ref<Mine> mine = {};
};

}
