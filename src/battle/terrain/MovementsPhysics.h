#pragma once

#include "battle/CollideObjectType.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "engine/physics/LayerMask.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class CollisionInfo;
class ICustomMovementPhysics;
class Tank;
class TerrainBase;

/// Flies a projectile: the match steps the weapon, the weapon steps this. Its path follows exactly from how
/// it started and how long it flies, whatever the length of a step. On the way it looks for tanks and ground.
///
/// Angles are degrees counter-clockwise from the right; speeds are units of the scene for a second.
class MovementsPhysics : public Component {
    FIELDS(MovementsPhysics, Component, isCheckingFromTank, isIgnoreWind, windStartDelay,
           gravityMovementMultiplier, isNeedChangeAcceleration, hasConstantVelocity, constantVelocity,
           maxVelocity, flySlowdown, weaponFlyType, collideObjectType)

public:
    static constexpr float SCALE = 470;  ///< Of one metre.
    static constexpr float Gravity = 9.81f * SCALE;

    inline static Event<const CollisionInfo&, SceneObject&>
        OnCollisionStart;  ///< It enters a tank or the ground.
    inline static Event<const CollisionInfo&, SceneObject&> OnCollisionEnd;
    inline static Event<const CollisionInfo&, SceneObject&> OnAnyCollision;

    WeaponFlyType weaponFlyType = WeaponFlyType::PhysicalArc;  ///< All others feel no gravity.
    CollideObjectType collideObjectType = CollideObjectType::All;
    bool isCheckingFromTank = true;  ///< Hits what stands between the tank and its muzzle.

    float maxVelocity = 20;            ///< At full power, in metres a second.
    bool hasConstantVelocity = false;  ///< The player's power means nothing,
    float constantVelocity = 1;        ///< it is always such a share of the highest speed.
    float flySlowdown = 1;             ///< Time passes so much slower.

    bool isIgnoreWind = false;
    float windStartDelay = 1;  ///< Seconds of flight.

    bool isNeedChangeAcceleration = false;  ///< After the first contact gravity is so many times as strong.
    float gravityMovementMultiplier = 1;

    /// Starts a path. A ratio above 0 is the player's power and overrides the speed.
    void SetStartMoveParametrs(float angle, float windVelocity, float velocity, float velocityRatio);

    /// Starts another path from here. What is 0 stays as it is.
    void ChangeMoveParametrs(float angle, float velocity, float velocityRatio, float acceleration);

    /// It leaves the muzzle. The points are the middle of the tank and the projectile.
    virtual void MovementStart(Vec2 from, Vec2 to);
    virtual void Reset();

    // In each step: first the way, then what lies on it.
    virtual void UpdatePosition(float deltaTime);
    void CustomUpdate(Vec2 previous, Vec2 current);

    /// Where it will be so many seconds after this path began, if nothing is in the way.
    virtual Vec3 PositionAfterStart(float time) const;

    /// For what rolls through tanks: contacts with those around a point.
    void CheckIntersectionWithTankOverlap(Vec2 point);

    LayerMask GetLayerMaskForCheckingCollision() const;

    float GetVelocity() const { return _velocity; }  ///< When this path began.
    void SetVelocity(float velocity);
    float GetVelocityAngle() const;
    void SetVelocityAngle(float angle);
    float GetWeaponAngle() const { return _weaponAngle; }
    void SetWeaponAngle(float angle);
    bool IsInCollisionWithTerrain() const { return _isInCollisionWithTerrain; }

    Vec2 VelocityVector;  ///< Now, without wind.
    float StartVelocityAngle = 0;
    float VelocityRatio = 0;
    float WindVelocity = 0;
    float Acceleartion = 0;       ///< Its own thrust, along the angle of the start.
    float FlyTime = 0;            ///< Seconds on this path.
    float ScaleSignMultiple = 1;  ///< -1 for what flies upside down.

    void OnEnable() override;

protected:
    float GetWind() const { return _isWindDisable ? 0 : WindVelocity; }
    Vec2 GetStartDirection() const { return Vec2{1, 0}.GetRotated(_launchAngle); }
    void CheckIntersection(Vec2 from, Vec2 to);
    ICustomMovementPhysics& GetWeapon() const;

    /// Its own thrust and gravity.
    Vec2 GetAcceleration() const;

    /// The way in some seconds from now on this path, with a constant acceleration and without wind.
    Vec2 GetWay(float deltaTime, Vec2 acceleration) const;

private:
    bool CheckIntersectionWithTank(Vec2 from, Vec2 to);
    void CheckIntersectionWithTerrain(Vec2 from, Vec2 to);
    void SendCollidedInfo(CollideObjectType type, Vec2 point, bool isInCollision, Tank* tank = nullptr);
    Vec2 RoundIntersectionPosition(Vec2 point) const;

    float _velocity = 0;
    float _launchAngle = 0;
    float _weaponAngle = 0;
    bool _isWindDisable = true;
    bool _isInCollisionWithTerrain = false;
    bool _isInCollisionWithTank = false;
    bool _hasChangedAcceleration = false;
    std::vector<Ref<Tank>> _metTanks;
    Ref<TerrainBase> _currentTerrain;
    Vec2 _terrainPosition;
};

}
