#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A grenade that bounces like a ball. It explodes when its fuse has burnt down, or at the first landing
/// after its last bounce.
class Grenade : public Bounce {
    FIELDS(Grenade, Bounce, delayBeforeDestroy, isEnabledExplosionAfterTime, wickTransform)

public:
    float delayBeforeDestroy = 3;  ///< Seconds of flight until the fuse has burnt down.
    bool isEnabledExplosionAfterTime = true;
    Ref<SceneObject> wickTransform;  ///< The place where the fuse glows. Null if no glow is shown.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BounceActivity() override;
    void BeforeDestroyActions() override;

    void End();  ///< Makes the grenade explode at once.

protected:
    Ref<SceneObject> WickEffect;
};

}
