#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class CrystalShotEmpty;

/// Crystals shoot up in a row that leads away from its owner. They stay for a while and sink all at once.
class CrystalShot : public WeaponGeneral {
    FIELDS(CrystalShot, WeaponGeneral, startSpawningOffset, offsetBetweenElements, delayBetweenElements,
           crystalShotLifeTime)

public:
    CrystalShot() { actionType = WeaponActionType::None; }

    float startSpawningOffset = 100;  ///< From where it lands to the first one,
    float offsetBetweenElements = 0;  ///< and more than its length to each next one.
    float delayBetweenElements = 0.1f;
    float crystalShotLifeTime = 10;  ///< Seconds from the impact until they sink.

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> GenerateCrystalShot();
    void Hide();

    std::vector<Ref<CrystalShotEmpty>> _emittedWeapons;
};

}
