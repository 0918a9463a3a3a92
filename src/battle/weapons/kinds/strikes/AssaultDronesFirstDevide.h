#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Hangs above the mark and sweeps its barrel there and back, while the weapon in it fires. Then it leaves,
/// or dives at whoever is below at higher levels.
class AssaultDronesFirstDevide : public WeaponGeneralCollision {
    FIELDS(AssaultDronesFirstDevide, WeaponGeneralCollision, barrel, startAngle, spreadAngle, actionDuration,
           activateHeight, spawnOffsetX, idleEffectRoot, rotatingPart)

public:
    Ref<SceneObject> barrel;      ///< Points to the right, as drawn.
    float startAngle = -90;       ///< The middle of its sweep,
    float spreadAngle = 24;       ///< and how wide that is.
    float actionDuration = 0.8f;  ///< Seconds there and back.
    float activateHeight = 2000;  ///< So far above its start it is gone.
    float spawnOffsetX = 0.1f;
    Ref<SceneObject> idleEffectRoot;
    Ref<SceneObject> rotatingPart;  ///< Turns when it leaves upwards.

    void WeaponInBarrelOnDivideFinish();

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Task<> Sweep();
};

}
