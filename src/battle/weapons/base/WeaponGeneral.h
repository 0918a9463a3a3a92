#pragma once

#include "battle/terrain/ICustomMovementPhysics.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponFlyType.h"

#include <string>
#include <vector>

namespace GameFlow {

class Level;
class MovementsPhysics;

/// Whatever a tank fires: first loaded under its barrel, then in the hands of the match, which moves it step
/// by step until it is done. A kind of weapon overrides some of the steps.
class WeaponGeneral : public Component, public ICustomMovementPhysics {
    FIELDS(WeaponGeneral, Component, weaponType, deltaTimeMultiple, musntPlayShotTankAnimation,
           mustNotCameraFollow)

public:
    static constexpr float SCALE = 470;  ///< From physical units to those of the scene.

    WeaponType weaponType = WeaponType::None;
    float deltaTimeMultiple = 1;
    bool musntPlayShotTankAnimation = false;
    bool mustNotCameraFollow = false;

    Ref<Tank> tankOwner;
    int weaponLevel = 1;
    int DivideNumber = 0;  ///< 0 for what a tank fired; parts of a shell count from 1.
    std::string WeaponId;
    bool IsStartMoving = false;

    /// The tanks in its way. Its flight looks for contacts with these only, and takes out whom it has met.
    std::vector<Ref<Tank>> tanksForCheckingColide;
    Vec3 collidePosition;
    Vec3 previousPosition;

    virtual std::string GetWeaponName() const;

    /// Once it is done, the match removes it.
    bool IsNeedDestroy() const { return _isNeedDestroy; }
    virtual void SetNeedDestroy(bool isDone) { _isNeedDestroy = isDone; }

    /// Its speed at full power, without SCALE.
    float GetMaxVelocity() const;
    WeaponFlyType GetWeaponFlyType() const;

    // Called by the tank and the match, in this order.
    virtual void AfterInstantiateAction() {}
    void SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity, float velocityRatio);
    virtual void PrepareBeforeShoot();
    virtual void UpdateWeapon(float deltaTime);
    void TapActivity();  ///< The player touches the screen while it flies.
    bool HaveTapActivation() const;

    void HandleCollision(const CollisionInfo&) override {}
    void StartCollision(const CollisionInfo& collision) override;
    void EndCollision(const CollisionInfo&) override {}

protected:
    virtual void StartMovingAction();
    virtual void CollisionActivity(const CollisionInfo& collision);

    MovementsPhysics* GetMovementsPhysics() const;
    Level& GetLevel() const;

private:
    bool _isNeedDestroy = false;
};

}
