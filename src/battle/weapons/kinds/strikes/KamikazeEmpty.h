#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One of a group of planes that dive at the mark. The first one fires on the way.
class KamikazeEmpty : public WeaponGeneral {
    FIELDS(KamikazeEmpty, WeaponGeneral, startVelocityRatio, startOffsetX,
           distanceToLeftBorderForChangingDirection)

public:
    KamikazeEmpty() { actionType = WeaponActionType::BurstFire; }

    float startVelocityRatio = 0.3f;
    float startOffsetX = 1000;                              ///< It comes from so far on its owner's side,
    float distanceToLeftBorderForChangingDirection = 3000;  ///< or the other one if the ground ends there.

    Vec3 SignalPosition;  ///< Where it dives to.

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BurstFireActivity() override;

private:
    void Aim();

    SoundLoop _whistle;
};

}
