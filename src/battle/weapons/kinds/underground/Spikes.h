#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/GeyserStrike.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)

/// A projectile that makes spikes come out of the ground on both sides and lean towards it. When all spikes
/// have struck, the projectile explodes. The look of the explosion depends on the type of the ground.
class Spikes : public GeyserStrike {
    FIELDS(Spikes, GeyserStrike, explosionEffectSettings)

public:
    struct ExplosionEffectSettings {
        FIELDS(ExplosionEffectSettings, void, backgroundType, effectType)
        BackgroundType backgroundType{};
        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };

    std::vector<ExplosionEffectSettings> explosionEffectSettings;

    void AirStrikeActivity() override;
    void ExplosionActions() override;

private:
    void CreateSpike(int index, int number, bool isRotatedLeft);
    void SpikesEmpty_OnSpikeFinished();
    void End();

    int _spikesCount = 0;  // Number of spikes that haven't struck yet.
};

}
