#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A weapon and a picture of it other than its icon.
struct WeaponTypeSpritePair {
    FIELDS(WeaponTypeSpritePair, void, type, sprite)

    WeaponType type{};
    engine::DrawingName sprite;
};

}
