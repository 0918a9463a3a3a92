#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class Tank;

/// Tells which kind of tank an object shows, and refers to the tank itself.
class Character : public Component {
    FIELDS(Character, Component, tankType, tank)

public:
    TankType tankType{};
    Ref<Tank> tank;
};

}
