#include "battle/weapons/kinds/underground/Sunrise.h"

#include "battle/weapons/kinds/underground/SunriseCrater.h"
#include "battle/weapons/kinds/underground/SunriseSlice.h"

namespace GameFlow {

COMPONENT(Sunrise)

void Sunrise::ChildEmitAction(WeaponGeneral& child) {
    constexpr float LandingSpeed = 500;
    if (auto* crater = child.As<SunriseCrater>()) {
        _sunriseCrater = *crater;
        crater->ChangeMoveParametrs(-90, LandingSpeed);
        crater->GeneralSliceCount = int(GetEmittedObjects().size()) - 1;
    } else if (auto* slice = child.As<SunriseSlice>()) {
        slice->sunriseCrater = _sunriseCrater;
    }
}

}
