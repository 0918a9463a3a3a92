#pragma once

#include "battle/weapons/kinds/rays/RailGun.h"

namespace GameFlow {

/// A ray of a disco ball. It sweeps to and fro below it, through everybody, its owner too. Those with odd
/// numbers begin counter-clockwise: their ball sends them out to the left.
class DiscoBallEmpty : public RailGun {
    FIELDS(DiscoBallEmpty, RailGun, turnsCount, startAngleOffset, laserEnableDelay, laserDisableDelay,
           sweepSeconds)

public:
    inline static Event<> OnDeathOccurred;  ///< One of them is gone.

    int turnsCount = 2;              ///< How often it comes back, if its levels don't say it.
    float startAngleOffset = 0;      ///< So many degrees of a half turn are left out at both ends.
    float laserEnableDelay = 0.2f;   ///< Seconds until it can be felt,
    float laserDisableDelay = 0.2f;  ///< and from the last sweep to its end.
    float sweepSeconds = 0.6f;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override { SwitchOff(); }
    void OnDisable() override;

protected:
    virtual void RecalculateRay();

private:
    Task<> Dance();
    void SwitchOff();

    bool _isActive = false;
    Ref<SceneObject> _rayEffect;
    Ref<SceneObject> _onTerrainHitEffect;  // The spot where it ends.
};

}
