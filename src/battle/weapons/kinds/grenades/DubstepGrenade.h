#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Comes to rest and plays a solo: one blast after another, in its own rhythm.
class DubstepGrenade : public Bounce {
    FIELDS(DubstepGrenade, Bounce, levelSetting, timeDeltas, effects)

public:
    std::vector<int> levelSetting = {4};  ///< Blasts at each level.
    std::vector<float> timeDeltas;  ///< Seconds before each blast; the list begins anew when it is over.
    std::vector<WeaponEffectType> effects;

    void BounceActivity() override;
    void PhysicActivity() override;

private:
    Task<> PlaySolo();
};

}
