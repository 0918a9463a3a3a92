#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseCrater;

/// A pizza that falls apart: its slices fly up and come back to the first piece, a SunriseCrater.
class Sunrise : public WeaponGeneral {
    FIELDS(Sunrise, WeaponGeneral)

public:
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<SunriseCrater> _sunriseCrater;
};

}
