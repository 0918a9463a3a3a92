#pragma once

#include "battle/weapons/base/WeaponType.h"
#include "engine/core/Type.h"

#include <string>

namespace GameFlow {

/// A weapon on the player's account.
class AccountInfoWeapon {
    FIELDS(AccountInfoWeapon, void, type, owner, id, cards, level)

public:
    WeaponType type = WeaponType::None;
    std::string owner;
    std::string id;
    int cards = 0;
    int level = 0;
};

}
