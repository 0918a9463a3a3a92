#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Grows out of the ground and pumps up and down. Whoever stands on it feels that all the time.
class EqualizerEmpty : public WeaponGeneral {
    FIELDS(EqualizerEmpty, WeaponGeneral, initializeTime, movingTime, workingTime, hidingTime, minScaleY,
           width, rayLength, damagePeriod)

public:
    float initializeTime = 0.15f;  ///< Seconds in which it grows,
    float movingTime = 0.25f;      ///< in which it goes down or up,
    float workingTime = 1.2f;      ///< for which it works,
    float hidingTime = 0.2f;       ///< and in which it is gone.
    float minScaleY = 0.6f;        ///< How much of it is left at the bottom.
    float width = 160;
    float rayLength = 420;  ///< How high it reaches.
    float damagePeriod = 0.1f;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float GetHeight(float seconds) const;

    float _seconds = 0;
};

}
