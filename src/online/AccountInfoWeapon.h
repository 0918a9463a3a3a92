#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <optional>
#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A weapon in the player's online account. Matches use only its type and level.
class AccountInfoWeapon {
    FIELDS(AccountInfoWeapon, void, type, owner, _id, cards, level)

public:
    WeaponType type{};
    TankType owner{};
    std::optional<std::string> _id;
    int cards = 0;
    int level = 0;
};

}
