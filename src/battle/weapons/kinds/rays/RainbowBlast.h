#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops and lets out a rainbow straight ahead. Whoever stands in it then shines in all colours for a while,
/// wherever he goes.
class RainbowBlast : public WeaponGeneral {
    FIELDS(RainbowBlast, WeaponGeneral, levelSettings, rayLength, hitDelta, rayPoints)

public:
    RainbowBlast() { actionType = WeaponActionType::Physic; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, lifeTime, effectType)

        float lifeTime = 1;                                     ///< Seconds for which it hurts.
        WeaponEffectType effectType = WeaponEffectType::Trail;  ///< What it leaves behind in flight.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float rayLength = 200;
    float hitDelta = 0.1f;                    ///< Seconds between two hits.
    std::vector<Ref<SceneObject>> rayPoints;  ///< Where its stripes begin.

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
