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
    float startOffsetX = 1000;  ///< It comes from so much farther to the left, or to the right near the left
    float distanceToLeftBorderForChangingDirection = 3000;  ///< end of the ground.

    Vec3 SignalPosition;  ///< Where it dives to.

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BurstFireActivity() override;

private:
    void Aim();
};

}
