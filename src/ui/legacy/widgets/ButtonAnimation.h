#pragma once

#include "ui/legacy/widgets/EffectForEvent.h"

namespace GameFlow {

/// A button that is a skeleton, and the effects for which its animations ask.
class ButtonAnimation : public Component {
    FIELDS(ButtonAnimation, Component, buttonAnimation, effects)

public:
    Ref<SkeletonAnimation> buttonAnimation;
    std::vector<EffectForEvent> effects;

    void PlayEffectForEventName(const std::string& event) const;

    void OnEnable() override;
    void OnDisable() override;
};

}
