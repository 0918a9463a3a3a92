#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)

/// The type of object to which a collider belongs: the ground or a tank. Ray casts use it to tell their hits
/// apart.
class LevelObject : public Component {
    FIELDS(LevelObject, Component, collideObjectType)

public:
    CollideObjectType collideObjectType{};

    /// Returns the type of object to which a collider belongs, or None.
    static CollideObjectType KindOf(const Component& collider);
};

}
