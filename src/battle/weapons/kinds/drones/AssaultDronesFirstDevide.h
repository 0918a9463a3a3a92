#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A drone that hovers above the marked place and swings its barrel to and fro, while the weapon in the
/// barrel fires (AssaultDronesInBarrel). Then the drone flies away, or dives at the ground from level 4 on.
class AssaultDronesFirstDevide : public WeaponGeneralCollision {
    FIELDS(AssaultDronesFirstDevide, WeaponGeneralCollision, barrel, startAngle, spreadAngle, actionDuration,
           activateHeight, spawnOffsetX, idleEffectRoot, rotatingPart)

public:
    Ref<SceneObject> barrel;      ///< The drone's barrel, which has to be drawn pointing to the right.
    float startAngle = -90;       ///< Middle of the barrel's swing, in degrees.
    float spreadAngle = 24;       ///< Degrees between both ends of the barrel's swing.
    float actionDuration = 0.8f;  ///< Seconds in which the barrel swings to one end and back.
    float activateHeight = 2000;  ///< The drone disappears when it is this far above its start.
    float spawnOffsetX = 0.1f;
    Ref<SceneObject> idleEffectRoot;
    Ref<SceneObject> rotatingPart;  ///< A part of the drone that turns when the drone flies away.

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
