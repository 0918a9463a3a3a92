/*
 * Collects slices after the impact: each one that returns enlarges the crater effect and the
 * terrain radius and causes an explosion. Slices leave the list either as returned or as lost, and
 * both ways end in CountSlices, which starts the final phase when none is left to wait for.
 */
#include "battle/weapons/kinds/underground/SunriseCrater.h"

#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/kinds/underground/SunriseSlice.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(SunriseCrater)

void SunriseCrater::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    _sliceCraterWeaponActivatePosition = collision.IntersectionPoint;
    // Reaches the slices added so far; AddSunriseSliceWeapon gives the stored position to those
    // added later.
    for (const Ref<SunriseSlice>& slice : _sunriseSlices)
        slice->SetActivationPosition(collision.IntersectionPoint);
    ShowCrater();
    PlayAudio(WeaponSoundType::SecondAdditionalSound);
}

void SunriseCrater::AddSunriseSliceWeapon(SunriseSlice& slice) {
    _sunriseSlices.push_back(slice);
    if (_sliceCraterWeaponActivatePosition)
        slice.SetActivationPosition(*_sliceCraterWeaponActivatePosition);
}

void SunriseCrater::ShowCrater() {
    const std::array sizes = {defaultWeaponEffectSize, craterWeaponEffectFirsttSize,
                              craterWeaponEffectSecondSize, craterWeaponEffectThirdhSize};
    // The count of returned slices is the index: 0 shows the default size, 3 the last one, and
    // from 4 on no effect is shown.
    if (std::size_t(_increaseEffectCount) < sizes.size())
        _currentCraterEffect = PlayEffect(sizes[std::size_t(_increaseEffectCount)]);
}

void SunriseCrater::HideCrater() {
    if (const Ref<SceneObject> effect = std::exchange(_currentCraterEffect, {}))
        WeaponEffect::MoveEffectAndDestroy(*effect);
}

void SunriseCrater::OnSunriseSliceActivate(SunriseSlice& slice) {
    // A slice that isn't listed was already counted, so a repeated report changes nothing.
    if (std::erase(_sunriseSlices, Ref(slice)) == 0)
        return;
    slice.SetNeedDestroy();
    InscreaseEffect();
    CountSlices();
}

void SunriseCrater::OnSunriseSliceLost(SunriseSlice& slice) {
    if (std::erase(_sunriseSlices, Ref(slice)) == 0)
        return;
    // Lowers the target instead of raising the count: with 8 slices and 2 lost, 6 returned ones
    // are enough.
    --GeneralSliceCount;
    CountSlices();
}

void SunriseCrater::CountSlices() {
    // An empty list isn't enough, since the first slices may be back before the others have been
    // added.
    const bool isWhole = _sunriseSlices.empty() && _increaseEffectCount == GeneralSliceCount;
    if (isWhole)
        OnSliceWeaponsEnd();
    PlayAudio(isWhole ? WeaponSoundType::AdditionalSound : WeaponSoundType::SecondAdditionalSound);
}

void SunriseCrater::InscreaseEffect() {
    ++_increaseEffectCount;
    HideCrater();
    // The growth adds up, so after 3 slices the radius is larger by three times the addition.
    terrainDestroyRadius += additionalTerrainDestroyRadius;
    ShowCrater();
    ExplosionActions();
}

void SunriseCrater::OnSliceWeaponsEnd() {
    HideCrater();
    // The terrain changes only after the delay, with the radius that all returned slices have
    // built up.
    Later(destroyDelay, [this] {
        IncreaseDecreaseTerrain();
        PlayEffect(WeaponEffectType::IdleEffect);
        LayOnTerrainAside(additionalEffectCount, distanceeBetweenAdditionalEffect);
        SetNeedDestroy();
    });
}

}
