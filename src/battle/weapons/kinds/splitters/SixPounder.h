#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Drops something again and again while it flies.
class SixPounder : public WeaponGeneralCollision {
    FIELDS(SixPounder, WeaponGeneralCollision, levelSettings, timeBetweenQueues)

public:
    std::vector<int> levelSettings = {6};  ///< How often at each level.
    float timeBetweenQueues = 0.15f;

    void StartMovingAction() override;

private:
    Task<> Fire();
};

}
