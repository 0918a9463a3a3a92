#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class LandExploderBorder;

/// A weapon that looks like a zip fastener in the ground. Two sliders show where the zip begins and ends. Its
/// teeth explode in pairs, from both ends to the middle. Higher levels have a wider zip.
class LandExploder : public WeaponGeneral {
    FIELDS(LandExploder, WeaponGeneral, exploderBorderTemplate, borderOffsetByLevel)

public:
    Template<LandExploderBorder> exploderBorderTemplate;
    /// For each level: distance from the middle of the zip to each of its ends, in surface points.
    std::vector<int> borderOffsetByLevel = {20};

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    LandExploderBorder& CreateBorder(int side) const;

    Ref<LandExploderBorder> _leftExploderBorder;
    Ref<LandExploderBorder> _rightExploderBorder;
    float _distanceBetweenExplosions = 0;
};

}
