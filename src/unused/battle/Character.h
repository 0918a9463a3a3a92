#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class Tank;

/// Tells which of the tanks an object stands for, and leads to the one that fights.
class Character : public Component {
    FIELDS(Character, Component, tankType, tank)

public:
    TankType tankType{};
    Ref<Tank> tank;
};

}
