/*
 * Links each emitted slice with the crater. The crater must be emitted first, because slices that
 * come before it aren't linked.
 */
#include "battle/weapons/kinds/underground/Sunrise.h"

#include "battle/weapons/kinds/underground/SunriseCrater.h"
#include "battle/weapons/kinds/underground/SunriseSlice.h"

namespace GameFlow {

COMPONENT(Sunrise)

void Sunrise::ChildEmitAction(WeaponGeneral& child) {
    if (auto* crater = child.As<SunriseCrater>()) {
        _sunriseCrater = *crater;
    } else if (auto* slice = child.As<SunriseSlice>(); slice && _sunriseCrater) {
        slice->sunriseCrater = _sunriseCrater;
        _sunriseCrater->AddSunriseSliceWeapon(*slice);
        // All emitted objects but the crater: 9 give 8 slices.
        _sunriseCrater->GeneralSliceCount = int(GetEmittedObjects().size()) - 1;
    }
}

}
