#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Drops something again and again, from the start of its flight.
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

private:
    Task<> Fire();
};

}
