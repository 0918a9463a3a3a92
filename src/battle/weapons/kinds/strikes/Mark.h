#pragma once

#include "battle/weapons/base/Bounce.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

/// A projectile that marks a place. A moment after it has come to rest, a row of other projectiles falls from
/// the sky.
class Mark : public Bounce {
    FIELDS(Mark, Bounce, fallWeaponTemplate, fallItemCount, velocityRatioForEmitedObject,
           velocityAngleForEmitedObject, spawnOffsetY, spawnOffsetX, markActionDelay, markDestroyDelay,
           isRotateToNormaleAfterCollide, appendToNormaleAngle)

public:
    /// The template and the number of the falling projectiles. The weapon's levels may replace both. Only an
    /// odd number falls evenly around the marked place.
    Template<WeaponGeneral> fallWeaponTemplate;
    int fallItemCount = 3;
    /// Speed of the falling projectiles as a share of their highest speed.
    float velocityRatioForEmitedObject = 0.6f;
    /// Direction of the falling projectiles, in degrees.
    float velocityAngleForEmitedObject = -85;
    /// Height above the marking projectile at which the middle one of the falling projectiles starts.
    float spawnOffsetY = 3500;
    float spawnOffsetX = 300;  ///< Distance between the places where two neighbouring projectiles land.

    // Seconds from the moment at which the marking projectile comes to rest until the other projectiles start
    // to fall, and until the marking projectile disappears.
    float markActionDelay = 0.5f;
    float markDestroyDelay = 1;

    /// If true, the projectile that marks the place bounces off at a right angle to the ground.
    bool isRotateToNormaleAfterCollide = false;
    /// Degrees between the direction of the bounce and a right angle to the ground.
    float appendToNormaleAngle = 0;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    /// Rotates a projectile that starts to fall to the angle of the projectile that marks the place.
    virtual void RotateChild(WeaponGeneral& child);

    /// Shows the effect of type IdleEffect, and ends the marking projectile after markDestroyDelay.
    void RestUntilEnd();

    void ShowIdleEffect(SceneObject& root);
    void PlayMarkWeaponSound() { PlayAudio(WeaponSoundType::WeaponMarkSound); }
    /// Makes the marking projectile fly at a right angle to the ground, but only if
    /// isRotateToNormaleAfterCollide is set.
    void RotateToNormal(float addedAngle = 0);

private:
    void DropItems();
};

}
