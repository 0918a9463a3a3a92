#pragma once

#include "battle/weapons/kinds/rays/RailGun.h"

namespace GameFlow {

/// A ray of a disco ball. It sweeps to and fro below the ball and hurts all tanks that it passes, also its
/// owner. Every second ray begins in the opposite direction.
class DiscoBallEmpty : public RailGun {
    FIELDS(DiscoBallEmpty, RailGun, turnsCount, startAngleOffset, laserEnableDelay, laserDisableDelay,
           sweepSeconds)

public:
    inline static Event<> OnDeathOccurred;  ///< Raised when a ray is gone.

    int turnsCount = 2;          ///< How often the ray turns back. DiscoBallUpgradeSettings may replace this.
    float startAngleOffset = 0;  ///< Each sweep covers half a turn, less this many degrees at both ends.
    float laserEnableDelay = 0.2f;   ///< Seconds until the ray begins to hurt tanks.
    float laserDisableDelay = 0.2f;  ///< Seconds from the last sweep until the ray is gone.
    float sweepSeconds = 0.6f;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override { SwitchOff(); }
    void OnDisable() override;

protected:
    virtual void RecalculateRay();

private:
    Task<> SweepToAndFro();
    void SwitchOff();

    bool _isActive = false;
    Ref<SceneObject> _rayEffect;
    Ref<SceneObject> _onTerrainHitEffect;  // An effect at the first thing that the ray hits.
};

}
