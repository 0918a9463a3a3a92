#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A paper plane that dives at the place that was marked. The first plane of a group also fires on the way.
class KamikazeEmpty : public WeaponGeneral {
    FIELDS(KamikazeEmpty, WeaponGeneral, startVelocityRatio, startOffsetX,
           distanceToLeftBorderForChangingDirection)

public:
    KamikazeEmpty() { actionType = WeaponActionType::BurstFire; }

    float startVelocityRatio = 0.3f;
    float startOffsetX = 1000;  ///< The plane starts this much farther away from its target.
    /// If the target is closer than this to the left end of the ground, the plane comes from the right.
    float distanceToLeftBorderForChangingDirection = 3000;

    Vec3 SignalPosition;  ///< The place at which the plane dives.

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BurstFireActivity() override;

private:
    void Aim();

    SoundLoop _whistle;
};

}
