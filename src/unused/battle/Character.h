#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class Tank;

/// Says which tank an object shows.
class Character : public Component {
    FIELDS(Character, Component, tankType, tank)

public:
    TankType tankType{};
    Ref<Tank> tank;
};

}
