#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A weapon of a tank, as the weapon bar of a match and the player's progress describe it.
class WeaponBarInfo {
    FIELDS(WeaponBarInfo, void, type, availableShootsCount, isRare, level, cards)

public:
    WeaponBarInfo() = default;

    /// Creates the entry for a weapon from a crate, which can be fired once.
    WeaponBarInfo(WeaponType type, int level)
        : type(type), availableShootsCount(1), isRare(true), level(level) {}

    WeaponType type{};
    int availableShootsCount = 0;
    bool isRare = false;  ///< If true, the weapon leaves the bar after its last shot.
    int level = 0;
    int cards = 0;
};

}
