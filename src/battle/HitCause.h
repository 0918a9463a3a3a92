#pragma once

#include "engine/core/Ref.h"

#include <memory>

namespace GameFlow {

class Mine;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// The cause of a hit. Each field can be missing:
///
///     level.Explode(damage, {.weapon = this});
struct HitCause {
    engine::Ref<WeaponGeneral> weapon = {};
    /// Fire, acid or the like on the ground.
    std::shared_ptr<const WeaponOnTerrainInfo> terrainWeaponInfo = {};
    engine::Ref<Mine> mine = {};
};

}
