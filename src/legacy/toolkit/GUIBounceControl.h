#pragma once

#include "foundation/tweens/TweenScale.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

/// A control that bounces now and then while it is visible, to be noticed.
class GUIBounceControl : public GUIControl {
    FIELDS(GUIBounceControl, GUIControl, bounceTween, loopBounce, startDelay, middleDelay, randomMiddleDelay,
           randomMiddleDelayPercent, duration, bounceSessionTime, bounceSessionDelay)

public:
    Ref<TweenScale> bounceTween;  ///< If null, the TweenScale of the same object.
    bool loopBounce = false;      ///< If false, the control bounces only once.

    // Delays and durations in seconds.
    float startDelay = 0;
    float middleDelay = 0;  ///< Pause between two bounces.
    /// If true, each pause between two bounces is up to randomMiddleDelayPercent longer or shorter.
    bool randomMiddleDelay = false;
    float randomMiddleDelayPercent = 0;
    float duration = 0.8f;
    /// Seconds of bouncing before each longer pause. If 0 or less, all pauses are alike.
    float bounceSessionTime = -1;
    /// Seconds by which the longer pause exceeds the others.
    float bounceSessionDelay = -1;

    void Play();

    /// Stops bouncing after the current bounce, or immediately.
    void Stop(bool immediately = false);
    void SetLoop(bool looped) { loopBounce = looped; }
    bool IsBouncing() const { return _isBouncing; }
    TweenScale& GetBounceTween();

    using GUIControl::Hide;
    using GUIControl::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    void BounceDone(ITweener&);
    float ChoosePause();

    bool _isBouncing = false;
    float _sessionTime = 0;
};

}
