#pragma once

#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

namespace GameFlow {

/// Sets a row of pipes into the ground around the place where it is set off. They work for a while, or until
/// somebody is revived.
class Equalizer : public WeaponGeneral {
    FIELDS(Equalizer, WeaponGeneral, equalizerEmptyTemplate, equalizerComponents, offsetBetweenElements,
           equalizerWorkingTime)

public:
    Equalizer() { actionType = WeaponActionType::Physic; }

    Template<EqualizerEmpty> equalizerEmptyTemplate;
    std::vector<EqualizerComponentInfo> equalizerComponents;  ///< One for each pipe, from left to right.
    float offsetBetweenElements = 0;                          ///< Between two drawings.
    float equalizerWorkingTime = 10;                          ///< In the seconds of shots.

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
