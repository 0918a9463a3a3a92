#pragma once

#include "battle/weapons/kinds/rays/RailGun.h"

namespace GameFlow {

/// A flying saucer that pours hot tea on the tanks below, except on its owner. The first saucer of a shot
/// glides to the right, and the second one to the left.
class Probe : public RailGun {
    FIELDS(Probe, RailGun, afterActivateSpeed, flyingTimeFirstLevel, flyingTimeSecondLevelAndHigher)

public:
    float afterActivateSpeed = 0.5f;  ///< Speed of the gliding saucer as a share of the highest speed.
    float flyingTimeFirstLevel = 1;   ///< Seconds until the saucer explodes, at level 1.
    float flyingTimeSecondLevelAndHigher = 2;

    void WeaponLevelActivity() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

protected:
    virtual void ProbeStartMovingAction();
    virtual void RecalculateRay();

private:
    void End();

    float _flyingTime = 0;
    bool _isActivated = false;
    Ref<SceneObject> _rayEffect;
    Ref<SceneObject> _onTerrainHitEffect;
};

}
