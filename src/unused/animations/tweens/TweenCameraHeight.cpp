/*
 * Mixes the two heights and writes the result to the owner's camera, which is looked up at each
 * update.
 */
#include "unused/animations/tweens/TweenCameraHeight.h"

#include "engine/render/Camera.h"

namespace GameFlow {

COMPONENT(TweenCameraHeight)

void TweenCameraHeight::TweenUpdateRuntime(float factor, bool) {
    Ref(GetOwner().Find<Camera>())->screenShare = Mix(beginHeight, endHeight, factor);
}

}
