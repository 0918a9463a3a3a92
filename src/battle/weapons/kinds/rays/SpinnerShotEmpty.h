#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A sprinkler that stays in the air, turns and explodes. Each of its jets of water hurts the first tank in
/// its way. Higher levels have more jets.
class SpinnerShotEmpty : public WeaponGeneral {
    FIELDS(SpinnerShotEmpty, WeaponGeneral, raycastScale, speedPerAngle, rotationTime, rayDirectionFirstLevel,
           rayDirectionSecondLevel, rayDirectionFourthLevel, firstLevelIdleEffect, secondtLevelIdleEffect,
           fourthLevelIdleEffect)

public:
    float raycastScale = 1000;   ///< Length of each jet of water.
    float speedPerAngle = 0.1f;  ///< Seconds in which the sprinkler turns by one degree.
    float rotationTime = 6;      ///< Seconds until the sprinkler explodes.

    // The directions of the jets of water and the effect that shows them, at each level.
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
