#pragma once

#include "engine/core/Type.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"

#include <optional>
#include <string>

namespace GameFlow {

/// A weapon on the player's account. A match reads only its type and level.
class AccountInfoWeapon {
    FIELDS(AccountInfoWeapon, void, type, owner, _id, cards, level)

public:
    WeaponType type = WeaponType::None;
    TankType owner = TankType::None;
    std::optional<std::string> _id;
    int cards = 0;
    int level = 0;
};

}
