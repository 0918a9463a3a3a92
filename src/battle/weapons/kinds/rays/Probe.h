#pragma once

#include "battle/weapons/kinds/rays/RailGun.h"

namespace GameFlow {

/// A saucer: glides to one side and pours something hot on whoever is below, but never on its owner. Of a
/// pair that starts to the right the first one flies on; all others glide to the left.
class Probe : public RailGun {
    FIELDS(Probe, RailGun, afterActivateSpeed, flyingTimeFirstLevel, flyingTimeSecondLevelAndHigher)

public:
    float afterActivateSpeed = 0.5f;  ///< In shares of its highest speed.
    float flyingTimeFirstLevel = 1;   ///< Seconds.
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
