#pragma once

#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

namespace GameFlow {

/// A projectile that makes a row of organ pipes grow out of the ground around it. The organ pipes hurt tanks
/// for a while, or until a player revives a tank.
class Equalizer : public WeaponGeneral {
    FIELDS(Equalizer, WeaponGeneral, equalizerEmptyTemplate, equalizerComponents, offsetBetweenElements,
           equalizerWorkingTime)

public:
    Equalizer() { actionType = WeaponActionType::Physic; }

    Template<EqualizerEmpty> equalizerEmptyTemplate;
    /// How each organ pipe moves up and down, beginning with the leftmost one.
    std::vector<EqualizerComponentInfo> equalizerComponents;
    float offsetBetweenElements = 0;  ///< Gap between two organ pipes.
    /// Time for which the organ pipes hurt tanks. Divided by Level::weaponTimeScale, these are seconds.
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
