#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stays in the air, turns once around and bursts. Higher levels have more jets; each ends at the first tank.
class SpinnerShotEmpty : public WeaponGeneral {
    FIELDS(SpinnerShotEmpty, WeaponGeneral, raycastScale, speedPerAngle, rotationTime, rayDirectionFirstLevel,
           rayDirectionSecondLevel, rayDirectionFourthLevel, firstLevelIdleEffect, secondtLevelIdleEffect,
           fourthLevelIdleEffect)

public:
    float raycastScale = 1000;   ///< How far a jet reaches.
    float speedPerAngle = 0.1f;  ///< Seconds for a degree.
    float rotationTime = 6;      ///< Seconds until it bursts.

    // Where its jets point to, and how they look, from level 1, 2 and 4 on.
    std::vector<Ref<SceneObject>> rayDirectionFirstLevel;
    std::vector<Ref<SceneObject>> rayDirectionSecondLevel;
    std::vector<Ref<SceneObject>> rayDirectionFourthLevel;
    WeaponEffectType firstLevelIdleEffect = WeaponEffectType::IdleEffect;
    WeaponEffectType secondtLevelIdleEffect = WeaponEffectType::IdleEffect;
    WeaponEffectType fourthLevelIdleEffect = WeaponEffectType::IdleEffect;

    void WeaponLevelActivity() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    void RayHit();
    void OnSpinnerShotEnd();

    std::vector<Ref<SceneObject>> _raydirections;
    Ref<SceneObject> _idleEffect;
    WeaponEffectType _idleEffectType = WeaponEffectType::IdleEffect;
};

}
