#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"
#include "foundation/kinds/BackgroundType.h"

namespace GameFlow {

/// Spikes come out of the ground on both sides of it and lean towards it. When all of them have struck, it
/// bursts itself, with a look that fits the ground.
class Spikes : public GeyserStrike {
    FIELDS(Spikes, GeyserStrike, explosionEffectSettings)

public:
    struct ExplosionEffectSettings {
        FIELDS(ExplosionEffectSettings, void, backgroundType, effectType)
        BackgroundType backgroundType = BackgroundType::None;
        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };

    std::vector<ExplosionEffectSettings> explosionEffectSettings;

    void AirStrikeActivity() override;
    void ExplosionActions() override;

private:
    void CreateSpikes();
    void CreateSpike(int index, int number, bool isRotatedLeft);
    void SpikesEmpty_OnSpikeFinished();

    int _spikesCount = 0;  // Those that have not struck yet.
};

}
