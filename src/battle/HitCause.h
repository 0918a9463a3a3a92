#pragma once

#include "engine/core/Ref.h"

#include <memory>

namespace GameFlow {

class Mine;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// The cause of a hit: a weapon, a patch or a mine. The other fields are null.
struct HitCause {
    engine::Ref<WeaponGeneral> weapon = {};
    std::shared_ptr<const WeaponOnTerrainInfo> terrainWeaponInfo = {};
    engine::Ref<Mine> mine = {};
};

}
