#pragma once

#include "battle/weapons/base/WeaponType.h"
#include "engine/core/Type.h"

namespace GameFlow {

/// A weapon and its level.
class ShortWeaponInfo {
    FIELDS(ShortWeaponInfo, void, type, level)

public:
    WeaponType type = WeaponType::None;
    int level = 0;
};

}
