#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseSlice;

/// The base of a pizza, which waits for its slices. Each slice that comes back explodes and makes the crater
/// larger. After the last one the crater is dug, and fire is left on both sides.
class SunriseCrater : public WeaponGeneral {
    FIELDS(SunriseCrater, WeaponGeneral, defaultWeaponEffectSize, craterWeaponEffectFirsttSize,
           craterWeaponEffectSecondSize, craterWeaponEffectThirdhSize, destroyDelay,
           additionalTerrainDestroyRadius, additionalEffectCount, distanceeBetweenAdditionalEffect)

public:
    // Effects that show the pizza when none, one, two and three of its slices have come back.
    WeaponEffectType defaultWeaponEffectSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectFirsttSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectSecondSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectThirdhSize = WeaponEffectType::AdditionalEffect;
    float destroyDelay = 1;  ///< Seconds from the return of the last slice until the crater is dug.
    float additionalTerrainDestroyRadius = 0.5f;  ///< Each slice adds this to terrainDestroyRadius.
    int additionalEffectCount = 6;
    float distanceeBetweenAdditionalEffect = 160;

    int GeneralSliceCount = 0;

    void CollisionActivity(const CollisionInfo& collision) override;

    void AddSunriseSliceWeapon(SunriseSlice& slice);
    void OnSunriseSliceActivate(SunriseSlice& slice);  ///< Called when a slice has come back.
    void OnSunriseSliceLost(SunriseSlice& slice);      ///< Called when a slice ends. Stops waiting for it.

private:
    void ShowCrater();
    void HideCrater();
    void CountSlices();
    void InscreaseEffect();
    void OnSliceWeaponsEnd();

    std::vector<Ref<SunriseSlice>> _sunriseSlices;  // Slices that haven't come back yet.
    std::optional<Vec3> _sliceCraterWeaponActivatePosition;
    Ref<SceneObject> _currentCraterEffect;
    int _increaseEffectCount = 0;
};

}
