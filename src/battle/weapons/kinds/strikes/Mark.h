#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Marks a place. It comes to rest there, and a little later a row of other things comes down from the sky.
/// One with an Emission opens instead.
class Mark : public Bounce {
    FIELDS(Mark, Bounce, fallWeaponTemplate, fallItemCount, velocityRatioForEmitedObject,
           velocityAngleForEmitedObject, spawnOffsetY, spawnOffsetX, markActionDelay, markDestroyDelay)

public:
    Template<WeaponGeneral> fallWeaponTemplate;
    int fallItemCount = 3;
    float velocityRatioForEmitedObject = 0.6f;  ///< Of the highest speed of what falls.
    float velocityAngleForEmitedObject = -85;   ///< The other way round if its owner stands on the right.
    float spawnOffsetY = 3500;                  ///< The middle one begins so high above the mark,
    float spawnOffsetX = 300;                   ///< and they land so far apart.

    // Seconds from the moment in which it comes to rest.
    float markActionDelay = 0.5f;
    float markDestroyDelay = 1;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    void SetSpawnObjects(const std::vector<WeaponSpawnObjects>& objects) override;

    /// What comes after markActionDelay. The mark lies there until it is over.
    virtual Task<> Strike();

private:
    Task<> CallStrike();
    void DropItems();
};

}
