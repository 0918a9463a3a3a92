#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseCrater;

/// A pizza that falls apart where it lands. The first piece, a SunriseCrater, stays there. The slices fly up
/// and come back to it.
class Sunrise : public WeaponGeneral {
    FIELDS(Sunrise, WeaponGeneral)

public:
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<SunriseCrater> _sunriseCrater;
};

}
