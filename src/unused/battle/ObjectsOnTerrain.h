#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Marks the object below which a designer has gathered plants and animals.
class ObjectsOnTerrain : public Component {
    FIELDS(ObjectsOnTerrain, Component)
};

}
