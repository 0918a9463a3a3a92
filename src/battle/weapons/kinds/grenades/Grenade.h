#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Bounces like a ball and bursts when its fuse has burnt down, or when it has bounced often enough.
class Grenade : public Bounce {
    FIELDS(Grenade, Bounce, delayBeforeDestroy, isEnabledExplosionAfterTime, wickTransform)

public:
    float delayBeforeDestroy = 3;  ///< The fuse, in seconds of flight.
    bool isEnabledExplosionAfterTime = true;
    Ref<SceneObject> wickTransform;  ///< Where the fuse glows, if that is to be seen.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BounceActivity() override;
    void BeforeDestroyActions() override;

    void End();  ///< Bursts now.

protected:
    Ref<SceneObject> WickEffect;
};

}
