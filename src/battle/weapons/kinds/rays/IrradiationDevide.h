#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that stays where its last bounce ends. It sends out pairs of upright beams, which fall to
/// both sides (see IrradiationEmpty), and hurts the tanks nearby until the first beam lies on the ground.
class IrradiationDevide : public Bounce {
    FIELDS(IrradiationDevide, Bounce, distanceBetweenEmittedWeapons, emittDelay, startEmissionDelay,
           tankDetectRadius, tankHitDelay)

public:
    float distanceBetweenEmittedWeapons = 50;  ///< Distance between the two beams of a pair when they start.
    float emittDelay = 0.4f;                   ///< Seconds between two pairs of beams.
    float startEmissionDelay = 0.2f;           ///< Seconds before the first pair of beams.
    float tankDetectRadius = 400;
    float tankHitDelay = 0.3f;  ///< Seconds between two hits on the tanks nearby.

    void BounceActivity() override;

private:
    void Charge();
    void FindTanks();
    Task<> EmitPairs();
    void EmitRay(const WeaponGeneral& ray, int divideNumber);

    std::vector<Ref<Tank>> _tanksWithPeriodicDamage;
};

}
