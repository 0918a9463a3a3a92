/*
 * Prepares the emission's delay, lets Mark handle the landing, and then shows its own effects: one
 * after delayBeforeFocusRay, another when the division is over.
 */
#include "battle/weapons/kinds/strikes/Flash.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(Flash)

void Flash::CollisionActivity(const CollisionInfo& collision) {
    // Set before the base class handles the landing, so that the delay is in place when the
    // division starts. The default of 2 gives 3.
    if (Emission* emission = GetEmission())
        emission->delayBeforeDivide = delayBeforeFocusRay + 1;
    Mark::CollisionActivity(collision);
    ShowIdleEffect(idleEffectRoot ? *idleEffectRoot : GetOwner());
    Later(delayBeforeFocusRay, [this] { PlayEffect(focusRayEffectType); });
}

void Flash::AfterDivideAction() {
    PlayEffect(onEndDivedeEffectType);
}

}
