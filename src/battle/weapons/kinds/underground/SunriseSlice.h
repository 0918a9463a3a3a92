#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseCrater;

/// Flies up, and has come home once it is well below the place where its crater lies.
class SunriseSlice : public WeaponGeneral {
    FIELDS(SunriseSlice, WeaponGeneral, velocityRatioMultiplyerOnStart)

public:
    SunriseSlice() { actionType = WeaponActionType::Physic; }

    float velocityRatioMultiplyerOnStart = 0.9f;

    Ref<SunriseCrater> sunriseCrater;

    void SetActivationPosition(const Vec3& position);

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    std::optional<Vec3> _activatePosition;
};

}
