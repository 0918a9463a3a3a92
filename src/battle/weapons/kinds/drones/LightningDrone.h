#pragma once

#include "battle/weapons/kinds/drones/LightningDroneBarrel.h"

namespace GameFlow {

class TweenPosition;
class TweenScale;

/// A drone that sinks a little, drops pairs of pieces and rises again. The first pair falls straight down.
/// The pieces of each further pair cross each other's path and spread wider. The weapon's level says how many
/// pairs there are.
class LightningDrone : public WeaponGeneral {
    FIELDS(LightningDrone, WeaponGeneral, droneFlightLength, droneSpeed, tweenPosition, tweenScale, stepAngle,
           delayDivide, endDroneScale, leftRayRoot, rightRayRoot, fallWeaponTemplate, droneGuns)

public:
    LightningDrone() { actionType = WeaponActionType::Physic; }

    float droneFlightLength = 200;
    float droneSpeed = 250;
    Ref<TweenPosition> tweenPosition;  ///< Moves the drone down and up.
    Ref<TweenScale> tweenScale;        ///< Changes the drone's size while it moves.
    float stepAngle = 10;      ///< Degrees by which each pair of pieces spreads wider than the previous one.
    float delayDivide = 0.5f;  ///< Seconds between two pairs.
    /// Size of the drone after it has risen again. It seems to come closer to the camera.
    Vec2 endDroneScale = {1.3f, 1.3f};
    // Places on the drone from which the pieces drop.
    Ref<SceneObject> leftRayRoot;
    Ref<SceneObject> rightRayRoot;
    Template<WeaponGeneral> fallWeaponTemplate;
    std::vector<DroneGun> droneGuns;  ///< Never read.

    void OnStart() override { SetWeaponAngle(90); }
    void WeaponLevelActivity() override;
    void PhysicActivity() override;

private:
    void SetTween(bool isInverse);
    Task<> EmissionRoutine();
    void CreateWeapon(int pair, const SceneObject& root, float angle);

    int _spawnObjectsCount = 0;
};

}
