/*
 * Sets the target's size between beginSize and endSize as the tween advances.
 */
#include "legacy/toolkit/TweenGUICellSize.h"

#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

COMPONENT(TweenGUICellSize)

void TweenGUICellSize::TweenUpdateRuntime(float factor, bool) {
    target->SetSizeValue(Mix(beginSize, endSize, factor));
}

}
