/*
 * Turns a pair of values into a tween that sets a target's value through the Get and Set of a
 * derived class. GetTween puts the target at the start value at once, and the jump methods set one
 * end without a tween. A missing target is skipped in both cases.
 */
#pragma once

#include "engine/core/Mix.h"
#include "ui/menu/map/animations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// The base class of animations of one value of a target. Derived classes only read and set this value.
template<typename TTarget, typename TValue>
class FinishableAnimation : public FinishableAnimationBase {
    // Reports the type of the base class for this template, the same one that the derived classes
    // name in FIELDS.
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
        // Both values are read before Set changes the target, because Get may be the source of the
        // start value.
        const TValue end = ToValue();
        const TValue start = FromValue();
        Set(start);
        // Copies both ends, so later changes of from and to do not affect this tween. It also
        // keeps this pointer, so the animation must live as long as the tween is used.
        const auto apply = [this, start, end](float share) { Set(engine::Mix(start, end, share)); };
        return ReplaceTween(GameFlow::PropertyTween{target, length, apply});
    }

protected:
    virtual TValue Get() const = 0;
    virtual void Set(const TValue& value) = 0;

    TValue FromValue() const { return playFromCurrentValue ? Get() : from; }
    virtual TValue ToValue() const { return to; }

private:
    void JumpTo(const TValue& value) {
        // Otherwise a running tween could overwrite the value.
        Stop();
        if (target)
            Set(value);
    }
};

}
