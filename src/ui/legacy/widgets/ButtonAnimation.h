#pragma once

#include "ui/legacy/widgets/EffectForEvent.h"

namespace GameFlow {

/// An animated button. Its animations can start effects.
class ButtonAnimation : public Component {
    FIELDS(ButtonAnimation, Component, buttonAnimation, effects)

public:
    Ref<SkeletonAnimation> buttonAnimation;
    std::vector<EffectForEvent> effects;

    void PlayEffectForEventName(const std::string& event) const;

    void OnEnable() override;
};

}
