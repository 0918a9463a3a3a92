#include "unused/windows/SkeletonGraphicRescaler.h"

namespace GameFlow {

COMPONENT(SkeletonGraphicRescaler)

void SkeletonGraphicRescaler::OnFrame() {
    const Vec2 size = referencedTransform->GetSize();
    if (size == _previous || size.x <= 0)  // The Rectangle has no size before the first layout.
        return;
    initialSize = initialSize * (size.x / _previous.x);
    _previous = size;
    targetTransform->transform.SetScale(Vec3::From(initialSize, targetTransform->transform.GetScale().z));
}

}
