/*
 * Mixes two alpha values into the colour of the owner's drawable.
 */
#include "unused/animations/tweens/TweenMaterialTransparency.h"

namespace GameFlow {

COMPONENT(TweenMaterialTransparency)

void TweenMaterialTransparency::TweenUpdateRuntime(float factor, bool) {
    Drawable& drawable = GetOwner().Get<Drawable>();
    // Keeps the alpha between its two ends: a factor of 1.1 counts as 1.
    const float share = std::clamp(factor, 0.0f, 1.0f);
    drawable.color = drawable.color.WithAlpha(Mix(beginTransparency, endTransparency, share));
}

}
