#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseCrater;

/// A slice of a pizza. It flies up and has come back when it is a little below the SunriseCrater.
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
