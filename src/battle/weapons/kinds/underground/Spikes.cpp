/*
 * Creates spikes in mirrored places around the impact and counts them. Each one reports through
 * OnSpikeFinished, and the last report starts the final explosion.
 */
#include "battle/weapons/kinds/underground/Spikes.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/underground/SpikesEmpty.h"

namespace GameFlow {

COMPONENT(Spikes)

void Spikes::AirStrikeActivity() {
    Vanish();
    const int middle = GetRoutIndex();
    // An odd fallItemCount is rounded down: 5 gives two spikes on each side.
    for (int i = 1; i <= fallItemCount / 2; ++i) {
        CreateSpike(middle + i * indexMultiplier, i, true);
        CreateSpike(middle - i * indexMultiplier, i + 1, false);
    }
    IsDisablePhysic = true;
    // Without spikes no event would ever come, so the projectile has to end here.
    if (_spikesCount == 0)
        End();
}

void Spikes::CreateSpike(int index, int number, bool isRotatedLeft) {
    auto* spike = fallWeaponTemplate
                      ? dynamic_cast<SpikesEmpty*>(CreateWeapon(*fallWeaponTemplate, index, number - 1))
                      : nullptr;
    // A template of another type gives null here and isn't counted, so End doesn't wait for it.
    if (!spike)
        return;
    ++_spikesCount;
    spike->SetPosition(GetPositionForTerrainIndex(index) + Vec3{0, spawnOffsetY, float(number)});
    spike->IsRotatedLeft = isRotatedLeft;
    spike->OnSpikeFinished.Add(this, &Spikes::SpikesEmpty_OnSpikeFinished);
}

void Spikes::SpikesEmpty_OnSpikeFinished() {
    if (--_spikesCount == 0)
        End();
}

void Spikes::End() {
    ExplosionActions();
    Later(0.1f, [this] {
        IncreaseDecreaseTerrain();
        SetNeedDestroy();
    });
}

void Spikes::ExplosionActions() {
    Explode();
    WeaponEffectType look = WeaponEffectType::OnExplosion;
    // If several settings match the ground, the last one wins; without a match OnExplosion stays.
    for (const ExplosionEffectSettings& settings : explosionEffectSettings)
        if (settings.backgroundType == GetGround().type)
            look = settings.effectType;
    if (SceneObject* effect = PlayEffect(look))
        effect->transform.SetWorldRotation(GetCollideNormalAngle() - 90);
}

}
