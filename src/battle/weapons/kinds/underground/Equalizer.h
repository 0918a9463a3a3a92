#pragma once

#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

namespace GameFlow {

/// A projectile that places a row of pipes into the ground around itself. The pipes hurt tanks for a while,
/// or until a tank is revived.
class Equalizer : public WeaponGeneral {
    FIELDS(Equalizer, WeaponGeneral, equalizerEmptyTemplate, equalizerComponents, offsetBetweenElements,
           equalizerWorkingTime)

public:
    Equalizer() { actionType = WeaponActionType::Physic; }

    Template<EqualizerEmpty> equalizerEmptyTemplate;
    /// The movement of each pipe, from left to right.
    std::vector<EqualizerComponentInfo> equalizerComponents;
    float offsetBetweenElements = 0;  ///< Distance between the pictures of two pipes.
    /// Seconds for which the pipes work, at the speed of Level::weaponTimeScale.
    float equalizerWorkingTime = 10;

    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;

    void OnEnable() override;

private:
    std::vector<Vec3> CalculateSpawnPositions() const;
    void GenerateEqualizer(const std::vector<Vec3>& positions);
    void HideEqualizer();

    std::vector<Ref<EqualizerEmpty>> _emittedWeapons;
    float _currentEqualizerWorkingTime = 0;
};

}
