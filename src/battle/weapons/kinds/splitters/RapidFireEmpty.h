#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// One of several projectiles that are fired one after another. Each of them shakes the camera.
class RapidFireEmpty : public WeaponGeneralCollision {
    FIELDS(RapidFireEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
};

}
