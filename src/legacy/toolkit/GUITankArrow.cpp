/*
 * Scales the offset of the arrow for Retina, finds its sprite on first use, and starts its
 * movement by enabling a TweenPosition.
 */
#include "legacy/toolkit/GUITankArrow.h"

#include "foundation/Retina.h"
#include "foundation/tweens/TweenPosition.h"

namespace GameFlow {

COMPONENT(GUITankArrow)

float GUITankArrow::GetOffsetY() const {
    return _offsetY * Retina::GetMultiplier();
}

Sprite* GUITankArrow::GetArrowSprite() {
    // If no sprite is found, the result is null and the next call searches again.
    if (!_arrowSprite)
        _arrowSprite = GetOwner().FindInChildren<Sprite>();
    return _arrowSprite.Get();
}

void GUITankArrow::OnStart() {
    if (auto* tween = GetOwner().FindInChildren<TweenPosition>())
        tween->SetEnabled(true);
}

}
