#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Stays where its last bounce ends. Whoever is near gets hurt until it is over, and beams rise in pairs and
/// fall to both sides. See IrradiationEmpty.
class IrradiationDevide : public Bounce {
    FIELDS(IrradiationDevide, Bounce, distanceBetweenEmittedWeapons, emittDelay, startEmissionDelay,
           tankDetectRadius, tankHitDelay)

public:
    float distanceBetweenEmittedWeapons = 50;  ///< Of the two beams of a pair.
    float emittDelay = 0.4f;                   ///< Seconds between the pairs,
    float startEmissionDelay = 0.2f;           ///< and before the first one.
    float tankDetectRadius = 400;
    float tankHitDelay = 0.3f;  ///< Seconds between two hits on those who are near.

    void BounceActivity() override;

private:
    void Charge();
    void FindTanks();
    Task<> EmitPairs();
    void EmitRay(const WeaponGeneral& ray, int divideNumber);

    std::vector<Ref<Tank>> _tanksWithPeriodicDamage;
};

}
