#pragma once

#include "ui/menu/map/animations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Scale {

/// Scales several objects together. If playFromCurrentValue is true, all start with the size of the first.
class ArrayScaleAnimation : public Base::FinishableAnimationBase {
    FIELDS(ArrayScaleAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

public:
    std::vector<engine::Ref<engine::SceneObject>> target;
    float from = 0;
    float to = 0;
    bool playFromCurrentValue = false;

    void PlayStartAnimationImmediately() override;
    void PlayFinishAnimationImmediately() override;
    std::optional<GameFlow::PropertyTween> GetTween() override;

private:
    void SetScale(float scale);
};

}
