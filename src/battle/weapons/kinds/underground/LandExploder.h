#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class LandExploderBorder;

/// A zip in the ground: two sliders show where it begins and ends, and its teeth burst in pairs from there to
/// the middle. Higher levels open it wider.
class LandExploder : public WeaponGeneral {
    FIELDS(LandExploder, WeaponGeneral, exploderBorderTemplate, borderOffsetByLevel)

public:
    Template<LandExploderBorder> exploderBorderTemplate;
    std::vector<int> borderOffsetByLevel = {20};  ///< From the middle to an end, in points of the surface.

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    LandExploderBorder& CreateBorder(int side) const;

    Ref<LandExploderBorder> _leftExploderBorder;
    Ref<LandExploderBorder> _rightExploderBorder;
    float _distanceBetweenExplosions = 0;
};

}
