#pragma once

#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponFlyType.h"

#include <string>

namespace GameFlow {

/// Whatever a tank fires: first loaded under its barrel, then in the hands of the match, which moves it step
/// by step until it is done. A kind of weapon overrides some of the steps.
class WeaponGeneral : public Component {
    FIELDS(WeaponGeneral, Component, weaponType, maxVelocity, weaponFlyType, terrainDestroyRadius,
           musntPlayShotTankAnimation, mustNotCameraFollow)

public:
    static constexpr float SCALE = 470;  ///< Units of the scene for one metre.
    static constexpr float GRAVITY_ACCELERATION = 9.81f;

    WeaponType weaponType = WeaponType::None;
    float maxVelocity = 20;  ///< Metres a second.
    WeaponFlyType weaponFlyType = WeaponFlyType::PhysicalArc;
    float terrainDestroyRadius = 1.5;
    bool musntPlayShotTankAnimation = false;
    bool mustNotCameraFollow = false;

    Ref<Tank> tankOwner;
    int weaponLevel = 1;
    int DivideNumber = 0;  ///< 0 for what a tank fired; parts of a shell count from 1.
    std::string WeaponId;

    virtual std::string GetWeaponName() const { return std::string(NameOf(weaponType)); }
    WeaponFlyType GetWeaponFlyType() const { return weaponFlyType; }
    float GetMaxVelocity() const { return maxVelocity; }

    /// Once it is done, the match removes it.
    bool IsNeedDestroy() const { return _isNeedDestroy; }
    virtual void SetNeedDestroy(bool isDone) { _isNeedDestroy = isDone; }

    /// An angle in degrees, the wind, and either a speed or a share of the highest one.
    void SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity, float velocityRatio);
    virtual void PrepareBeforeShoot() {}
    virtual void UpdateWeapon(float deltaTime);
    void TapActivity() {}  ///< The player touches the screen while it flies.

protected:
    virtual void StartMovingAction();
    virtual void CollisionActivity(Tank* tank);

private:
    Tank* FindTankAt(Vec2 position) const;

    Vec2 _velocity;
    float _wind = 0;
    float _flyTime = 0;
    bool _isStartMoving = false;
    bool _isNeedDestroy = false;
};

}
