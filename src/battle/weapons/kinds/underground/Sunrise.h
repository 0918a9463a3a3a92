#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SunriseCrater;

/// Falls apart where it lands: the first piece stays, the slices fly up and come home to it. See
/// SunriseCrater.
class Sunrise : public WeaponGeneral {
    FIELDS(Sunrise, WeaponGeneral)

public:
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<SunriseCrater> _sunriseCrater;
};

}
