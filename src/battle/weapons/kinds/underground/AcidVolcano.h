#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that heaps up a hill where it lands, and throws its pieces out of the top. Its
/// terrainDestroyRadius has to be negative.
class AcidVolcano : public WeaponGeneral {
    FIELDS(AcidVolcano, WeaponGeneral, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, effectType)
        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };

    std::vector<LevelSettings> levelSettings = {{}};  ///< The effect on the top of the hill at each level.

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override { ExplodeHeavily(); }

private:
    WeaponEffectType _effectType = WeaponEffectType::AdditionalEffect;
};

}
