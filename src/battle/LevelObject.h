#pragma once

#include "battle/CollideObjectType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Says what a collider of the battle belongs to. Every ray of the battle sorts its hits by it.
class LevelObject : public Component {
    FIELDS(LevelObject, Component, collideObjectType)

public:
    CollideObjectType collideObjectType = CollideObjectType::None;
};

}
