#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A note that flies across the field. Whoever it sweeps over rattles on for a while.
class SoundWave : public WeaponGeneral {
    FIELDS(SoundWave, WeaponGeneral, height, lifeTime, hitDelta, flySeconds)

public:
    float height = 300;                 ///< Of the wave, to both sides of its way.
    std::vector<float> lifeTime = {1};  ///< Seconds for which a tank rattles at each level,
    float hitDelta = 0.3f;              ///< and between two hits.
    float flySeconds = 2.5f;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo&) override {}

private:
    Task<> Rattle(Ref<Tank> tank);

    std::vector<Ref<Tank>> _affectedTanks;
};

}
