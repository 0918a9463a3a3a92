#pragma once

#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

namespace GameFlow {

/// Crystals shoot up in a row that leads away from its owner. They stay for a while and sink all at once.
class CrystalShot : public WeaponGeneral {
    FIELDS(CrystalShot, WeaponGeneral, crystalShotComponents, startSpawningOffset, offsetBetweenElements,
           delayBetweenElements, crystalShotLifeTime)

public:
    static constexpr float SPAWNING_Y_OFFSET = -100;

    CrystalShot() { actionType = WeaponActionType::None; }

    std::vector<Template<CrystalShotEmpty>> crystalShotComponents;
    float startSpawningOffset = 100;  ///< From where it lands to the first one,
    float offsetBetweenElements = 0;  ///< and more than its length to each next one.
    float delayBetweenElements = 0.1f;
    float crystalShotLifeTime = 10;  ///< From the impact until they sink, in the seconds of shots.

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
