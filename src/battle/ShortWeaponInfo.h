#pragma once

#include "battle/weapons/base/WeaponType.h"

namespace GameFlow {

/// A weapon and its level.
struct ShortWeaponInfo {
    WeaponType type = WeaponType::None;
    int level = 0;
};

}
