#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)

/// Says what a collider of the battle belongs to. Every ray of the battle sorts its hits by it.
class LevelObject : public Component {
    FIELDS(LevelObject, Component, collideObjectType)

public:
    CollideObjectType collideObjectType{};

    /// What a collider belongs to; None if that is neither ground nor tank.
    static CollideObjectType KindOf(const Component& collider);
};

}
