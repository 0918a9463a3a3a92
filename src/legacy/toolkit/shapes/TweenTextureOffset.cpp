#include "legacy/toolkit/shapes/TweenTextureOffset.h"

#include "legacy/toolkit/shapes/ColorQuad.h"

namespace GameFlow {

COMPONENT(TweenTextureOffset)

void TweenTextureOffset::TweenUpdateRuntime(float factor, bool) {
    // The factor is held between 0 and 1, so 1.1 stays at endOffset. Without a ColorQuad, nothing
    // happens.
    if (auto* quad = GetOwner().Find<ColorQuad>())
        quad->SetOffset(Mix(beginOffset, endOffset, std::clamp(factor, 0.0f, 1.0f)));
}

}
