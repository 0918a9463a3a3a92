#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A weapon of a tank: in the bar of the battle, and in the player's progress.
class WeaponBarInfo {
    FIELDS(WeaponBarInfo, void, type, availableShootsCount, isRare, level, cards)

public:
    WeaponBarInfo() = default;

    /// One shot of a weapon that came out of a crate.
    WeaponBarInfo(WeaponType type, int level)
        : type(type), availableShootsCount(1), isRare(true), level(level) {}

    WeaponType type{};
    int availableShootsCount = 0;
    bool isRare = false;  ///< It leaves the bar with its last shot.
    int level = 0;
    int cards = 0;
};

}
