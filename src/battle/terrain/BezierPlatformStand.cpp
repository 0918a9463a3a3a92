/*
 * Stretches the lower part of a post: height 300 over a natural 100 gives scale 3.
 */
#include "battle/terrain/BezierPlatformStand.h"

#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(BezierPlatformStand)

void BezierPlatformStand::Resize(float height) {
    Transform& lower = lowerPart->GetTransform();
    lower.SetScale({lower.GetScale().x, height / lowerPart->GetNaturalSize().y, 1});
}

}
