/*
 * Forwards a tween's colour to a skeleton; without one, reads give a default colour and writes do
 * nothing.
 */
#include "ui/legacy/widgets/weapons/SkeletonColor.h"

namespace GameFlow {

COMPONENT(SkeletonColor)

SkeletonAnimation* SkeletonColor::CachedSkeleton() const {
    // A failed search isn't remembered, so a skeleton added later is still found.
    if (!_cachedSkeleton)
        if (auto* found = GetOwner().FindInChildren<SkeletonAnimation>())
            _cachedSkeleton = *found;
    return _cachedSkeleton.Get();
}

Color SkeletonColor::GetColor() const {
    const SkeletonAnimation* skeleton = CachedSkeleton();
    return skeleton ? skeleton->color : Color();
}

void SkeletonColor::SetColor(Color color) {
    if (SkeletonAnimation* skeleton = CachedSkeleton())
        skeleton->color = color;
}

}
