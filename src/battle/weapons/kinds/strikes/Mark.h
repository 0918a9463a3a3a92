#pragma once

#include "battle/weapons/base/Bounce.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

/// A projectile that marks a place. A moment later, a row of other projectiles falls from the sky.
class Mark : public Bounce {
    FIELDS(Mark, Bounce, fallWeaponTemplate, fallItemCount, velocityRatioForEmitedObject,
           velocityAngleForEmitedObject, spawnOffsetY, spawnOffsetX, markActionDelay, markDestroyDelay,
           isRotateToNormaleAfterCollide, appendToNormaleAngle)

public:
    /// The template and the number of the falling projectiles. The weapon's levels may replace both. Only an
    /// odd number falls evenly around the marked place.
    Template<WeaponGeneral> fallWeaponTemplate;
    int fallItemCount = 3;
    // Speed of the falling projectiles as a share of their highest speed, and their direction in degrees.
    float velocityRatioForEmitedObject = 0.6f;
    float velocityAngleForEmitedObject = -85;
    float spawnOffsetY = 3500;  ///< Height above the Mark at which the middle projectile starts.
    float spawnOffsetX = 300;   ///< Distance between two places of landing.

    // Seconds from the moment at which the Mark comes to rest until the other projectiles fall, and until the
    // Mark disappears.
    float markActionDelay = 0.5f;
    float markDestroyDelay = 1;

    /// If true, the Mark bounces off at a right angle to the ground.
    bool isRotateToNormaleAfterCollide = false;
    float appendToNormaleAngle = 0;  ///< Degrees that are added to this angle.

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    virtual void RotateChild(WeaponGeneral& child);  ///< Gives a falling projectile the Mark's angle.

    /// Shows the effect of type IdleEffect, and ends the Mark after markDestroyDelay.
    void RestUntilEnd();

    void ShowIdleEffect(SceneObject& root);
    void PlayMarkWeaponSound() { PlayAudio(WeaponSoundType::WeaponMarkSound); }
    void RotateToNormal(float addedAngle = 0);  ///< Does nothing if isRotateToNormaleAfterCollide is false.

private:
    void DropItems();
};

}
