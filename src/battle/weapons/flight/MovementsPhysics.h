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

/// Moves a projectile in each physics step, and detects collisions on the way. The length of a step doesn't
/// change the path. Angles are in degrees, counter-clockwise from the right, speeds in units a second.
class MovementsPhysics : public Component {
    FIELDS(MovementsPhysics, Component, isCheckingFromTank, isIgnoreWind, windStartDelay,
           gravityMovementMultiplier, isNeedChangeAcceleration, hasConstantVelocity, constantVelocity,
           maxVelocity, flySlowdown, weaponFlyType, collideObjectType)

public:
    // Raised when a projectile enters a tank or the ground, leaves it, or does either.
    inline static Event<const CollisionInfo&, SceneObject&> OnCollisionStart;
    inline static Event<const CollisionInfo&, SceneObject&> OnCollisionEnd;
    inline static Event<const CollisionInfo&, SceneObject&> OnAnyCollision;

    WeaponFlyType weaponFlyType = WeaponFlyType::PhysicalArc;
    CollideObjectType collideObjectType = CollideObjectType::All;
    /// If true, the projectile also hits what stands between its tank and the muzzle.
    bool isCheckingFromTank = true;

    float maxVelocity = 20;            ///< The projectile's speed at full power, in metres a second.
    bool hasConstantVelocity = false;  ///< If true, the speed doesn't depend on the player's power.
    float constantVelocity = 1;        ///< Share of the highest speed at which such shots start.
    float flySlowdown = 1;  ///< Slows the flight on the same path. At 2, the flight takes twice as long.

    bool isIgnoreWind = false;
    float windStartDelay = 1;  ///< Seconds of flight before the wind begins to act.

    /// If true, gravity is multiplied by gravityMovementMultiplier after the first collision.
    bool isNeedChangeAcceleration = false;
    float gravityMovementMultiplier = 1;

    /// Starts a flight. A velocityRatio above 0, such as the player's power, replaces velocity.
    void SetStartMoveParametrs(float angle, float windVelocity, float velocity, float velocityRatio);

    /// Starts a new flight at the current position. Arguments of 0 keep the old values; an angle of 0 is the
    /// one at which the previous flight began. The acceleration is in metres per second squared.
    void ChangeMoveParametrs(float angle, float velocity, float velocityRatio, float acceleration);

    /// Called when the flight starts. Looks for collisions from the middle of the tank to the muzzle.
    virtual void MovementStart(Vec2 from, Vec2 to);
    virtual void Reset();  ///< Not called.

    // Called in each physics step, but CustomUpdate only if an obstacle may be near. It looks for collisions,
    // and lets the wind begin after windStartDelay.
    virtual void UpdatePosition(float deltaTime);
    void CustomUpdate(Vec2 previous, Vec2 current);

    /// The projectile's position at this FlyTime, if nothing is in the way.
    virtual Vec3 PositionAfterStart(float time) const;

    /// Reports a collision with each tank that contains a point, alternately as its start and as its end. For
    /// projectiles that roll through tanks.
    void CheckIntersectionWithTankOverlap(Vec2 point);

    LayerMask GetLayerMaskForCheckingCollision() const;

    float GetVelocity() const { return _velocity; }  ///< The speed at which the flight began.
    void SetVelocity(float velocity);
    float GetVelocityAngle() const;
    void SetVelocityAngle(float angle);
    float GetWeaponAngle() const { return _weaponAngle; }
    void SetWeaponAngle(float angle);
    bool IsInCollisionWithTerrain() const { return _isInCollisionWithTerrain; }

    Vec2 VelocityVector;  ///< The projectile's current velocity, without wind.
    float StartVelocityAngle = 0;
    float VelocityRatio = 0;
    float WindVelocity = 0;
    /// The projectile's own thrust in units per second squared, in the direction in which it has started.
    float Acceleartion = 0;
    float FlyTime = 0;            ///< Seconds since the shot or the last call of ChangeMoveParametrs.
    float ScaleSignMultiple = 1;  ///< 1 for the usual path. -1 turns the path upside down.

    void OnEnable() override;

protected:
    float GetWind() const { return _isWindDisable ? 0 : WindVelocity; }
    Vec2 GetStartDirection() const { return Vec2{1, 0}.GetRotated(_launchAngle); }
    void CheckIntersection(Vec2 from, Vec2 to);
    ICustomMovementPhysics& GetWeapon() const;

    Vec2 GetAcceleration() const;  ///< The projectile's own thrust, and gravity.

    /// The movement in the next deltaTime seconds, without wind.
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
