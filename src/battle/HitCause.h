#pragma once

#include "engine/core/Ref.h"

#include <memory>

namespace GameFlow {

class Mine;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// The cause of a hit: a weapon, burning or poisoned ground, or a mine. Fields that don't apply are null.
struct HitCause {
    engine::Ref<WeaponGeneral> weapon = {};
    /// A patch of fire, acid or the like on the ground.
    std::shared_ptr<const WeaponOnTerrainInfo> terrainWeaponInfo = {};
    engine::Ref<Mine> mine = {};
};

}
