#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A cat that plays its animations in random order.
class CatAnimation : public Component {
    FIELDS(CatAnimation, Component, catAnimation, catAnimationNames)

public:
    Ref<SkeletonAnimation> catAnimation;
    /// Names of the animations. The cat begins with the first one.
    std::vector<std::string> catAnimationNames;

    void OnEnable() override;
    void OnStart() override;

private:
    void CatAnimation_OnNotice(const Notice& notice);
};

}
