#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseSlice;

/// Lies where it lands and waits for its slices. Each of them makes it, and the next bang, larger. After the
/// last one the ground gives way, and burns to both sides.
class SunriseCrater : public WeaponGeneral {
    FIELDS(SunriseCrater, WeaponGeneral, defaultWeaponEffectSize, craterWeaponEffectFirsttSize,
           craterWeaponEffectSecondSize, craterWeaponEffectThirdhSize, destroyDelay,
           additionalTerrainDestroyRadius, additionalEffectCount, distanceeBetweenAdditionalEffect)

public:
    // How it looks without a slice, and with one, two or three.
    WeaponEffectType defaultWeaponEffectSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectFirsttSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectSecondSize = WeaponEffectType::AdditionalEffect;
    WeaponEffectType craterWeaponEffectThirdhSize = WeaponEffectType::AdditionalEffect;
    float destroyDelay = 1;                       ///< After the last slice.
    float additionalTerrainDestroyRadius = 0.5f;  ///< Of its crater, for each slice.
    int additionalEffectCount = 6;
    float distanceeBetweenAdditionalEffect = 160;

    int GeneralSliceCount = 0;

    void CollisionActivity(const CollisionInfo& collision) override;

    void AddSunriseSliceWeapon(SunriseSlice& slice);
    void OnSunriseSliceActivate(SunriseSlice& slice);  ///< It has come home.
    void OnSunriseSliceLost(SunriseSlice& slice);      ///< It has left the world: nobody waits for it.

private:
    void ShowCrater();
    void HideCrater();
    void CountSlices();
    void InscreaseEffect();  ///< One slice more.
    void OnSliceWeaponsEnd();

    std::vector<Ref<SunriseSlice>> _sunriseSlices;  // Those in the air.
    std::optional<Vec3> _sliceCraterWeaponActivatePosition;
    Ref<SceneObject> _currentCraterEffect;
    int _increaseEffectCount = 0;
};

}
