#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseSlice;

/// The base of a pizza. It stays where it lands and waits for its slices. Each slice that comes back causes
/// an explosion and makes the crater larger. After the last slice the crater is dug, and fire is left on both
/// sides.
class SunriseCrater : public WeaponGeneral {
    FIELDS(SunriseCrater, WeaponGeneral, defaultWeaponEffectSize, craterWeaponEffectFirsttSize,
           craterWeaponEffectSecondSize, craterWeaponEffectThirdhSize, destroyDelay,
           additionalTerrainDestroyRadius, additionalEffectCount, distanceeBetweenAdditionalEffect)

public:
    // Effects that show the pizza, which is the weapon, when none, one, two and three of its slices have come
    // back.
    WeaponEffectType defaultWeaponEffectSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectFirsttSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectSecondSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectThirdhSize = WeaponEffectType::AdditionalEffect;
    /// The weapon is a pizza whose slices fly off and come back. This is the time in seconds from the return
    /// of the last slice until the pizza digs its crater.
    float destroyDelay = 1;
    /// Each slice of the pizza that comes back adds this to the radius of the crater.
    float additionalTerrainDestroyRadius = 0.5f;
    int additionalEffectCount = 6;
    float distanceeBetweenAdditionalEffect = 160;

    int GeneralSliceCount = 0;

    void CollisionActivity(const CollisionInfo& collision) override;

    void AddSunriseSliceWeapon(SunriseSlice& slice);
    /// Removes a slice that has come back to the pizza's base, explodes and makes the crater larger.
    void OnSunriseSliceActivate(SunriseSlice& slice);
    /// Stops waiting for a slice that has ended without coming back to the pizza's base.
    void OnSunriseSliceLost(SunriseSlice& slice);

private:
    void ShowCrater();
    void HideCrater();
    void CountSlices();
    /// Makes the crater of this weapon, a pizza, larger and explodes. Called whenever one of the slices that
    /// flew off the pizza has come back.
    void InscreaseEffect();
    void OnSliceWeaponsEnd();

    std::vector<Ref<SunriseSlice>> _sunriseSlices;  // Slices of the pizza that haven't come back yet.
    std::optional<Vec3> _sliceCraterWeaponActivatePosition;
    Ref<SceneObject> _currentCraterEffect;
    int _increaseEffectCount = 0;
};

}
