#include "battle/weapons/kinds/underground/SunriseCrater.h"

#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SunriseCrater)

void SunriseCrater::CollisionActivity(const CollisionInfo& collision) {
    if (std::exchange(IsDisablePhysic, true))
        return;
    WeaponGeneral::CollisionActivity(collision);
    Vanish();
    ShowCrater();
}

void SunriseCrater::ShowCrater() {
    const std::array sizes = {defaultWeaponEffectSize, craterWeaponEffectFirsttSize,
                              craterWeaponEffectSecondSize, craterWeaponEffectThirdhSize};
    if (_currentCraterEffect)
        WeaponEffect::MoveEffectAndDestroy(*_currentCraterEffect);
    _currentCraterEffect = PlayEffect(sizes[std::min(std::size_t(_increaseEffectCount), sizes.size() - 1)]);
    PlayAudio(WeaponSoundType::SecondAdditionalSound);
}

void SunriseCrater::OnSunriseSliceActivate(bool isHome) {
    if (isHome)
        InscreaseEffect();
    if (--GeneralSliceCount == 0)
        OnSliceWeaponsEnd();
}

void SunriseCrater::InscreaseEffect() {
    ++_increaseEffectCount;
    terrainDestroyRadius += additionalTerrainDestroyRadius;
    ShowCrater();
    ExplosionActions();
}

void SunriseCrater::OnSliceWeaponsEnd() {
    PlayAudio(WeaponSoundType::AdditionalSound);
    Later(destroyDelay, [this] {
        if (_currentCraterEffect)
            WeaponEffect::MoveEffectAndDestroy(*_currentCraterEffect);
        IncreaseDecreaseTerrain();
        PlayEffect(WeaponEffectType::IdleEffect);
        LayOnTerrainAside(additionalEffectCount, distanceeBetweenAdditionalEffect);
        SetNeedDestroy();
    });
}

}
