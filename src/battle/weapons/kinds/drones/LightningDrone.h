#pragma once

#include "battle/weapons/kinds/drones/LightningDroneBarrel.h"

namespace GameFlow {

class TweenPosition;
class TweenScale;

/// Sinks a little, lets fall pairs of bulbs, wider each time, and is drawn up again. Its levels say how many
/// pairs.
class LightningDrone : public WeaponGeneral {
    FIELDS(LightningDrone, WeaponGeneral, droneFlightLength, droneSpeed, tweenPosition, tweenScale, stepAngle,
           delayDivide, endDroneScale, leftRayRoot, rightRayRoot, fallWeaponTemplate, droneGuns)

public:
    LightningDrone() { actionType = WeaponActionType::Physic; }

    float droneFlightLength = 200;
    float droneSpeed = 250;
    Ref<TweenPosition> tweenPosition;   ///< Lets it sink and rise.
    Ref<TweenScale> tweenScale;         ///< Meanwhile.
    float stepAngle = 10;               ///< Each pair crosses so much wider,
    float delayDivide = 0.5f;           ///< and comes so much later.
    Vec2 endDroneScale = {1.3f, 1.3f};  ///< It comes closer when it leaves.
    Ref<SceneObject> leftRayRoot;       ///< Where they fall from.
    Ref<SceneObject> rightRayRoot;
    Template<WeaponGeneral> fallWeaponTemplate;
    std::vector<DroneGun> droneGuns;  ///< For other weapons that it may carry.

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
