#pragma once

#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

namespace GameFlow {

/// A projectile that makes a row of crystals grow, away from its owner. After a while all sink together.
class CrystalShot : public WeaponGeneral {
    FIELDS(CrystalShot, WeaponGeneral, crystalShotComponents, startSpawningOffset, offsetBetweenElements,
           delayBetweenElements, crystalShotLifeTime)

public:
    static constexpr float SPAWNING_Y_OFFSET = -100;

    CrystalShot() { actionType = WeaponActionType::None; }

    std::vector<Template<CrystalShotEmpty>> crystalShotComponents;
    float startSpawningOffset = 100;  ///< Distance between the place of the impact and the first crystal.
    float offsetBetweenElements = 0;  ///< Gap between two crystals.
    float delayBetweenElements = 0.1f;
    /// Time from the impact until the crystals sink. Divided by Level::weaponTimeScale, these are seconds.
    float crystalShotLifeTime = 10;

    void CollisionActivity(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    std::vector<Vec3> CalculateSpawnPositions() const;
    Task<> GenerateCrystalShot(std::vector<Vec3> positions);

    std::vector<Ref<CrystalShotEmpty>> _emittedWeapons;
    bool _isFlipElementsNeeded = false;
    float _currentCrystalShotWorkingTime = 0;
};

}
