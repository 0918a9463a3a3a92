#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Drops something again and again while it flies, and goes on with that where it lands.
class SixPounder : public WeaponGeneral {
    FIELDS(SixPounder, WeaponGeneral, levelSettings, timeBetweenQueues)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, numberOfQueues)

        int numberOfQueues = 6;  ///< How often.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float timeBetweenQueues = 0.15f;

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> Fire();
};

}
