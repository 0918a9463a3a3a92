#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Heaps up a hill where it lands, and its pieces fly out of the top. The radius of its crater is below 0.
class AcidVolcano : public WeaponGeneral {
    FIELDS(AcidVolcano, WeaponGeneral, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, effectType)
        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };

    std::vector<LevelSettings> levelSettings = {{}};  ///< What is seen on the top at each level.

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override { ExplodeHeavily(); }

private:
    WeaponEffectType _effectType = WeaponEffectType::AdditionalEffect;
};

}
