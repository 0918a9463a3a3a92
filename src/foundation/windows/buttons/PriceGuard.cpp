#include "foundation/windows/buttons/PriceGuard.h"

#include "engine/core/Time.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/buttons/NotByAccident.h"

#include <utility>

namespace GameFlow {

COMPONENT(PriceGuard)

bool PriceGuard::HoldsBack(const SceneObject& button) {
    return _windows && Time::RealNow() < _guardedUntil && button.Find<NotByAccident>();
}

// For a finger a window is closed as soon as it lets touches through, though it may still fade.
void PriceGuard::OnAfterFrame() {
    SetOpen(GetOwner().Find<CanvasGroup>()->takesTouches);
}

void PriceGuard::SetOpen(bool isOpen) {
    if (!std::exchange(_isOpen, isOpen) || isOpen)
        return;
    _guardedUntil = Time::RealNow() + GuardedSeconds;
    _windows = GetOwner().GetParent();
}

}
