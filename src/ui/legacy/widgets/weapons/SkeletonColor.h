#pragma once

#include "foundation/GameFlow.h"
#include "foundation/tweens/ITweenColor.h"

namespace GameFlow {

/// Lets a TweenColor change the colour of the first skeleton on its object or on a child object.
class SkeletonColor : public Component, public ITweenColor {
    FIELDS(SkeletonColor, Component)

public:
    Color GetColor() const override;
    void SetColor(Color color) override;

private:
    SkeletonAnimation* CachedSkeleton() const;

    mutable Ref<SkeletonAnimation> _cachedSkeleton;
};

}
