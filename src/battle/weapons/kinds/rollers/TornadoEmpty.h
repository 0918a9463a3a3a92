#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// A tornado that moves over the ground and leaves a glow or the like behind. Tanks nearby are drawn to the
/// tornado. It hurts each tank that it has reached, again and again until it ends.
class TornadoEmpty : public HeavyRoller {
    FIELDS(TornadoEmpty, HeavyRoller, thirdLevelMovingDistance, tankAffectDistance, damageApplyDelay,
           placeRadiationTimeDelay, yRayOffset)

public:
    float thirdLevelMovingDistance = 5000;  ///< Length of the tornado's way from level 4 on.
    float tankAffectDistance = 900;
    float damageApplyDelay = 0.25f;
    float placeRadiationTimeDelay = 0.25f;
    float yRayOffset = 600;  ///< Height above the ground up to which the tornado reaches tanks.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo&) override {}
    void BeforeDestroyActions() override;

private:
    void DrawTanks() const;
    void CastRay();
    Task<> TankDamage();
    Task<> PlaceRadiation();

    std::vector<Ref<Tank>> _affectedTanks;
    SoundLoop _whirl;
};

}
