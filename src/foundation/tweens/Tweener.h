#pragma once

#include "foundation/tweens/CurvesData.h"
#include "foundation/tweens/IgnoreTimeScale.h"
#include "foundation/tweens/InvokeData.h"
#include "foundation/tweens/ITweener.h"

#include <functional>
#include <utility>
#include <vector>

namespace GameFlow {

/// Called when a tween passes some share of its way, between 0 and 1.
struct TimedCallback {
    TweenCallback callback;
    float time = 0;
};

/// Something to do later. Nobody asks for its answer.
using WaitAction = std::function<bool()>;

/// Changes one thing of its object, from a begin to an end state or back. A designer writes how into the
/// template, and code says when:
///
///     TweenScale: {beginScale: [1, 1], endScale: [1.2, 1.2], duration: 0.3, method: EaseOut}
///
///     Ref<TweenScale> bounceTween;
///     bounceTween->SetEndState(0, {this, &Star::OnBounced});
///
/// Until then it waits, switched off, unless the template says "enabled: true". When it is done it switches
/// itself off again and calls back. It also runs while the game is paused.
class Tweener : public IgnoreTimeScale, public ITweener, public IInvokable {
    FIELDS(Tweener, IgnoreTimeScale, duration, method, style, animationCurve, useCurve, ignoreTimeScale,
           movesInSteps, scaleDuration, steeperCurves, invokeWhenFinished, shouldSetBeginStateAtStart,
           notUsedForScreenAnimatingCondition)

public:
    NAMED_MEMBER_ENUM(Method, int, Linear = 0, EaseIn = 1, EaseOut = 2, EaseInOut = 3)
    NAMED_MEMBER_ENUM(Style, int, Once = 0, Loop = 1, PingPong = 2)

    /// As near to the begin or end as this is there.
    static constexpr float TWEEN_FACTOR_EPSILON = 0.001f;
    static constexpr const char* DefaultKey = "oldVersionDefaultKey";

    float duration = 1;  ///< Seconds.
    Method method = Method::Linear;
    Style style = Style::Once;
    Curve animationCurve = StraightCurve;
    bool useCurve = false;          ///< After the method.
    bool ignoreTimeScale = true;    ///< Runs in real time.
    bool movesInSteps = false;      ///< And not in frames: then it is a part of the match.
    float scaleDuration = 1;        ///< Takes so many times longer.
    bool steeperCurves = true;      ///< Makes the method stronger.
    InvokeData invokeWhenFinished;  ///< After the callbacks.
    bool shouldSetBeginStateAtStart = false;
    bool notUsedForScreenAnimatingCondition = false;  ///< A GUIControl does not wait for it.

    /// Replaced by each SetBeginState and SetEndState. A callback may start the tween again.
    TweenCallback OnFinished;

    Tweener();

    /// Goes on from where it is, forward or back. To start anew, call ResetTween before.
    void Play(bool isForward = true);
    void Reverse() { _isReversed = !_isReversed; }
    bool IsReversed() const { return _isReversed; }
    void SetReversed(bool isReversed) { _isReversed = isReversed; }

    /// Jumps to where it starts.
    void ResetTween(bool isFinished = false);
    void ResetScaleDuration() { scaleDuration = 1; }
    void SwitchOnCurve() { useCurve = true; }
    void SwitchOffCurve() { useCurve = false; }

    /// Seconds from the next frame until it moves.
    void SetDelay(float delay);

    /// How far it is: 0 at the begin state, 1 at the end state.
    float GetFactor() const { return _factor; }

    /// How much that changes in a second.
    float GetAmountPerDelta();

    // From the current state, or on an inactive object at once.
    void SetBeginState(float delay = 0, const TweenCallback& callback = {}) override;
    void SetEndState(float delay = 0, const TweenCallback& callback = {}) override;
    void Restart(float delay = 0, const TweenCallback& callback = {});  ///< From the begin to the end state.
    void SetBeginStateDefault() { SetBeginState(); }
    void SetEndStateDefault() { SetEndState(); }

    void SetBeginStateImmediately() override;
    void SetEndStateImmediately() override;
    bool IsBeginStateSet() const override { return !IsRun() && _factor < TWEEN_FACTOR_EPSILON; }
    bool IsEndStateSet() const override { return !IsRun() && _factor > 1 - TWEEN_FACTOR_EPSILON; }
    bool IsRun() const override { return IsEnabled(); }
    std::string TargetName() const override { return GetOwner().name; }

    void AddOnFinishedDelegate(const TweenCallback& callback) override { OnFinished += callback; }
    void RemoveOnFinishedDelegate(const TweenCallback& callback) override { OnFinished -= callback; }
    void SetOnFinishedDelegate(const TweenCallback& callback) override { OnFinished = callback; }

    /// Calls back on the way forward. The first one of each key counts.
    void AddTimedCallback(const std::string& key, float time, const TweenCallback& callback);
    void AddTimedCallback(const std::string& key, const TimedCallback& callback);
    void RemoveTimedCallback(const std::string& key);

    /// One more callback beside the first one of the key DefaultKey; without such a callback nothing happens.
    /// An empty one removes that first one.
    void SetTimedCallback(float time, const TweenCallback& callback);
    void ClearAllTimedCallbacks() { _timedCallbacks.clear(); }

    /// Calls an action after some game time, whatever the tween does.
    void RunWaitTimer(float waitTime, WaitAction callback);
    void ResetWaitTimer();

    /// How far a way is gone after a share of its time.
    static float Ease(Method method, float share, bool steeperCurves);

    /// The tween of that kind on an object, put back to its begin; added if there is none.
    template<std::derived_from<Tweener> T>
    static T& InitGO(SceneObject& object);
    template<std::derived_from<Tweener> T>
    static T& InitGO(SceneObject& object, float duration);

    void OnCreate() override;
    void OnStep() override;
    void OnFrame() override;

    /// What templates can call: SetBeginState and SetEndState.
    void Invoke(std::string_view method) override;

protected:
    /// Shows a state on the way: 0 is the begin, 1 the end; a curve may lead beyond them.
    virtual void TweenUpdateRuntime(float factor, bool isFinished) = 0;

    void Advance(float delta, double now);

private:
    using TimedCallbacks = std::vector<std::pair<std::string, TimedCallback>>;

    void Advance();
    void Start(bool isReversed, float delay, const TweenCallback& callback);
    void Sample(float factor, bool isFinished);
    void CallTimedCallbacks(float before);
    TimedCallbacks::iterator FindTimedCallback(const std::string& key);

    float _cachedDuration = -1;
    float _cachedScaleDuration = -1;
    float _amountPerDelta = 1;  // For these two; a way back and forth turns its sign.
    float _factor = 0;
    bool _isReversed = false;
    bool _started = false;
    float _delay = 0;
    double _startTime = 0;
    TimedCallbacks _timedCallbacks;
    std::optional<Task<>> _waitAndDo;
};

template<std::derived_from<Tweener> T>
T& Tweener::InitGO(SceneObject& object) {
    T* const found = object.Find<T>();
    T& tween = found ? *found : object.Add<T>();
    tween._factor = 0;
    return tween;
}

template<std::derived_from<Tweener> T>
T& Tweener::InitGO(SceneObject& object, float duration) {
    T& tween = InitGO<T>(object);
    tween.duration = duration;
    return tween;
}

}
