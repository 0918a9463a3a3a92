#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that stays at the muzzle and fires several volleys from there, one after another.
class SixPounder : public WeaponGeneral {
    FIELDS(SixPounder, WeaponGeneral, levelSettings, timeBetweenQueues)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, numberOfQueues)

        int numberOfQueues = 6;  ///< Number of volleys.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float timeBetweenQueues = 0.15f;  ///< Seconds between two volleys.

    void StartMovingAction() override;

private:
    Task<> Fire();
};

}
