#pragma once

#include "engine/core/Type.h"
#include "foundation/kinds/WeaponType.h"

namespace GameFlow {

/// A weapon and its level.
class ShortWeaponInfo {
    FIELDS(ShortWeaponInfo, void, type, level)

public:
    WeaponType type = WeaponType::None;
    int level = 0;
};

}
