#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that stops and sends out a rainbow. The tanks in it are hurt for a while, wherever they go.
class RainbowBlast : public WeaponGeneral {
    FIELDS(RainbowBlast, WeaponGeneral, levelSettings, rayLength, hitDelta, rayPoints)

public:
    RainbowBlast() { actionType = WeaponActionType::Physic; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, lifeTime, effectType)

        float lifeTime = 1;  ///< Seconds for which the rainbow hurts tanks.
        WeaponEffectType effectType = WeaponEffectType::Trail;  ///< The effect that is used as the trail.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float rayLength = 200;
    float hitDelta = 0.1f;                    ///< Seconds between two hits on a tank.
    std::vector<Ref<SceneObject>> rayPoints;  ///< Places at which the stripes of the rainbow begin.

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    void CastRays();

    std::vector<Ref<Tank>> _affectedTanks;
    SoundLoop _melody;
};

}
