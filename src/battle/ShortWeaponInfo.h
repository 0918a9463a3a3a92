#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A weapon and its level.
class ShortWeaponInfo {
    FIELDS(ShortWeaponInfo, void, type, level)

public:
    WeaponType type{};
    int level = 0;
};

}
