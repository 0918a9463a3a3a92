#pragma once

#include "battle/weapons/kinds/rays/RailGun.h"

namespace GameFlow {

/// A ray of a disco ball. It sweeps to and fro below it, through everybody, its owner too. Those with odd
/// numbers begin on the left.
class DiscoBallEmpty : public RailGun {
    FIELDS(DiscoBallEmpty, RailGun, turnsCount, startAngleOffset, laserEnableDelay, laserDisableDelay,
           sweepSeconds, damagePeriod)

public:
    inline static Event<> OnDeathOccurred;  ///< One of them is gone.

    int turnsCount = 2;              ///< How often it comes back, if its levels don't say it.
    float startAngleOffset = 0;      ///< Degrees below the horizon, at both ends.
    float laserEnableDelay = 0.2f;   ///< Seconds until it can be felt,
    float laserDisableDelay = 0.2f;  ///< and from the last sweep to its end.
    float sweepSeconds = 0.6f;
    float damagePeriod = 0.1f;  ///< Seconds between two hits on the same tank.

    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override;
    void OnDisable() override;

protected:
    virtual void RecalculateRay();

private:
    Task<> Dance();

    bool _isActive = false;
    Ref<SceneObject> _onTerrainHitEffect;  // The spot where it ends.
};

}
