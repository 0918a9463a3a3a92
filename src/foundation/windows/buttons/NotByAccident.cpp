/*
 * Asks PriceGuard after each frame whether the button is held back, and sets its own canvas group
 * to half alpha while it is.
 */
#include "foundation/windows/buttons/NotByAccident.h"

#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/buttons/PriceGuard.h"

namespace GameFlow {

COMPONENT(NotByAccident)

void NotByAccident::OnCreate() {
    _group = &GetOwner().Add<engine::CanvasGroup>();
}

void NotByAccident::OnAfterFrame() {
    _group->alpha = PriceGuard::HoldsBack(GetOwner()) ? 0.5f : 1;
}

}
