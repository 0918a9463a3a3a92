#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A picture that replaces the icon of a weapon.
struct WeaponTypeSpritePair {
    FIELDS(WeaponTypeSpritePair, void, type, sprite)

    WeaponType type{};
    engine::DrawingName sprite;
};

}
