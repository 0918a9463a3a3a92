#pragma once

#include "foundation/tweens/TweenScale.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

/// Bounces now and then while it is shown, to be noticed.
class GUIBounceControl : public GUIControl {
    FIELDS(GUIBounceControl, GUIControl, bounceTween, loopBounce, startDelay, middleDelay, randomMiddleDelay,
           randomMiddleDelayPercent, duration, bounceSessionTime, bounceSessionDelay)

public:
    Ref<TweenScale> bounceTween;  ///< Unless set, the one of its object.
    bool loopBounce = false;      ///< More than once.

    // Seconds.
    float startDelay = 0;
    float middleDelay = 0;  ///< Between two bounces, and up to a share of it more or less.
    bool randomMiddleDelay = false;
    float randomMiddleDelayPercent = 0;
    float duration = 0.8f;
    float bounceSessionTime = -1;   ///< After so long it rests longer.
    float bounceSessionDelay = -1;  ///< So much longer.

    void Play();

    /// A bounce that has begun ends as usual, unless it has to stop immediately.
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
