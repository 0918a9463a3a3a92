#pragma once

#include "battle/weapons/base/Bounce.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

/// Marks a place. It comes to rest there, and a little later a row of other things comes down from the sky.
class Mark : public Bounce {
    FIELDS(Mark, Bounce, fallWeaponTemplate, fallItemCount, velocityRatioForEmitedObject,
           velocityAngleForEmitedObject, spawnOffsetY, spawnOffsetX, markActionDelay, markDestroyDelay,
           isRotateToNormaleAfterCollide, appendToNormaleAngle)

public:
    Template<WeaponGeneral> fallWeaponTemplate;  ///< A weapon's levels may say what falls, and how much.
    int fallItemCount = 3;
    float velocityRatioForEmitedObject = 0.6f;  ///< Of the highest speed of what falls.
    float velocityAngleForEmitedObject = -85;   ///< If it comes from the left.
    float spawnOffsetY = 3500;                  ///< The middle one begins so high above the mark,
    float spawnOffsetX = 300;                   ///< and they land so far apart.

    // Seconds from the moment in which it comes to rest.
    float markActionDelay = 0.5f;
    float markDestroyDelay = 1;

    bool isRotateToNormaleAfterCollide = false;  ///< It leaves the ground straight,
    float appendToNormaleAngle = 0;              ///< or at such an angle to that.

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    /// What falls for the tank on the left comes from the left.
    virtual bool IsFromRight() const { return IsMirrored(); }
    static float Mirror(float angle) { return -(angle + 180); }

    /// Something has begun to fall.
    virtual void RotateChild(WeaponGeneral& child);

    /// Shows that it is at work, and is gone after markDestroyDelay.
    void RestUntilEnd();

    void ShowIdleEffect(SceneObject& root);
    void PlayMarkWeaponSound() { PlayAudio(WeaponSoundType::WeaponMarkSound); }
    void RotateToNormal(float addedAngle = 0);  ///< If isRotateToNormaleAfterCollide.

private:
    void DropItems();
};

}
