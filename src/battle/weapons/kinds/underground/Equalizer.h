#pragma once

#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

namespace GameFlow {

/// Sets a row of pipes into the ground around the place where it lands. They work for a while, or until
/// somebody is revived. There are as many as its level has pieces.
class Equalizer : public WeaponGeneral {
    FIELDS(Equalizer, WeaponGeneral, equalizerComponents, offsetBetweenElements, equalizerWorkingTime)

public:
    Equalizer() { actionType = WeaponActionType::Physic; }

    std::vector<EqualizerComponentInfo> equalizerComponents = {{}};  ///< From left to right, and over again.
    float offsetBetweenElements = 200;                               ///< From one to the next.
    float equalizerWorkingTime = 10;

    void PhysicActivity() override;

    void OnEnable() override;
    void OnDisable() override;

private:
    void GenerateEqualizer();
    void HideEqualizer();

    std::vector<Ref<EqualizerEmpty>> _emittedWeapons;
};

}
