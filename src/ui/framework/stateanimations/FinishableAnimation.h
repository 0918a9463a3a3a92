/*
 * Moves a value between two ends, either as a tween or by jumping to one end at once. Subclasses
 * supply Get and Set; GetTween joins them to the target, the length and a function that writes the
 * mix for a given share.
 */
#pragma once

#include "engine/core/Mix.h"
#include "ui/framework/stateanimations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// Changes one value of its target. A class for each kind of value only says how to get and set it.
template<typename TTarget, typename TValue>
class FinishableAnimation : public FinishableAnimationBase {
    friend const engine::Type& TypeOf(const FinishableAnimation*) {
        return engine::Type::Of<FinishableAnimationBase>();
    }

public:
    engine::Ref<TTarget> target;
    TValue from{};
    TValue to{};
    bool playFromCurrentValue = false;

    void SetFrom(const TValue& value) { from = value; }
    void SetTo(const TValue& value) { to = value; }

    void PlayStartAnimationImmediately() override { JumpTo(from); }
    void PlayFinishAnimationImmediately() override { JumpTo(to); }

    std::optional<GameFlow::PropertyTween> GetTween() override {
        if (!target)
            return {};
        const TValue start = playFromCurrentValue ? Get() : from;
        // Written straight away, so the target has the start value before the tween's first step.
        Set(start);
        // Both ends are copied, so a later SetFrom or SetTo doesn't alter this tween. The captured
        // `this` must outlive it.
        const auto apply = [this, start, end = to](float share) { Set(engine::Mix(start, end, share)); };
        return GameFlow::PropertyTween{target, length, apply};
    }

protected:
    virtual TValue Get() const = 0;
    virtual void Set(const TValue& value) = 0;

private:
    void JumpTo(const TValue& value) {
        // Stopped first, so that a running tween doesn't write over the value.
        Stop();
        if (target)
            Set(value);
    }
};

}
