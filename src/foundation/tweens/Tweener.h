#pragma once

#include "foundation/tweens/CurvesData.h"
#include "foundation/tweens/IgnoreTimeScale.h"
#include "foundation/tweens/InvokeData.h"
#include "foundation/tweens/ITweener.h"

#include <functional>
#include <utility>
#include <vector>

namespace GameFlow {

/// A function that is called at a certain point of a tween, from 0 (its beginning) to 1 (its end), but never
/// at 0 itself.
struct TimedCallback {
    TweenCallback callback;
    float time = 0;
};

/// A function that RunWaitTimer calls. Its result is ignored.
using WaitAction = std::function<bool()>;

/// Base of tweens. A tween changes a property of an object, such as its scale, from a begin state to an end
/// state or back. The template sets how, and code starts it:
///
///     TweenScale: {beginScale: [1, 1], endScale: [1.2, 1.2], duration: 0.3, method: EaseOut}
///
///     Ref<TweenScale> bounceTween;
///     bounceTween->SetEndState(0, {this, &Star::OnBounced});
///
/// A tween is disabled until it is started, unless its template says "enabled: true". When it has finished,
/// it disables itself and calls its callbacks.
class Tweener : public IgnoreTimeScale, public ITweener, public IInvokable {
    FIELDS(Tweener, IgnoreTimeScale, duration, method, style, animationCurve, useCurve, ignoreTimeScale,
           movesInSteps, scaleDuration, steeperCurves, invokeWhenFinished, shouldSetBeginStateAtStart,
           notUsedForScreenAnimatingCondition)

public:
    NAMED_MEMBER_ENUM(Method, int, Linear = 0, EaseIn = 1, EaseOut = 2, EaseInOut = 3)
    NAMED_MEMBER_ENUM(Style, int, Once = 0, Loop = 1, PingPong = 2)

    /// A tween counts as being in its begin or end state if GetFactor differs from 0 or 1 by less than this.
    static constexpr float TWEEN_FACTOR_EPSILON = 0.001f;
    static constexpr const char* DefaultKey = "oldVersionDefaultKey";

    float duration = 1;  ///< Seconds from the begin state to the end state.
    Method method = Method::Linear;
    Style style = Style::Once;
    Curve animationCurve = StraightCurve;
    bool useCurve = false;        ///< If true, animationCurve changes the movement in addition to method.
    bool ignoreTimeScale = true;  ///< If true, the tween runs in real time, also while the game is paused.
    /// If true, the tween moves in physics steps instead of frames. Needed for objects of a match.
    bool movesInSteps = false;
    float scaleDuration = 1;        ///< A factor by which the duration is multiplied.
    bool steeperCurves = true;      ///< If true, the tween accelerates and slows down more strongly.
    InvokeData invokeWhenFinished;  ///< A method of a component to call after OnFinished.
    bool shouldSetBeginStateAtStart = false;
    /// If true, GUIControl::IsAnimating ignores this tween.
    bool notUsedForScreenAnimatingCondition = false;

    /// SetBeginState and SetEndState replace the callbacks. A callback may start the tween again.
    TweenCallback OnFinished;

    Tweener();

    /// Continues from the current state. To start from the beginning, call ResetTween first.
    void Play(bool isForward = true);
    void Reverse() { _isReversed = !_isReversed; }
    bool IsReversed() const { return _isReversed; }
    void SetReversed(bool isReversed) { _isReversed = isReversed; }

    /// Jumps to the state in which the tween starts: the end state if it is reversed. isFinished has no
    /// effect.
    void ResetTween(bool isFinished = false);
    void ResetScaleDuration() { scaleDuration = 1; }
    void SwitchOnCurve() { useCurve = true; }
    void SwitchOffCurve() { useCurve = false; }

    /// Sets the seconds to wait before the tween starts to move. The waiting starts in the next frame.
    void SetDelay(float delay);

    float GetFactor() const { return _factor; }  ///< 0 is the begin state, 1 the end state.

    /// The speed of the tween: the change of GetFactor in a second. Below 0 while the tween moves backwards.
    float GetAmountPerDelta();

    // Start from the current state. On an inactive object, they reach the state and call back at once.
    void SetBeginState(float delay = 0, const TweenCallback& callback = {}) override;
    void SetEndState(float delay = 0, const TweenCallback& callback = {}) override;
    /// Jumps to the begin state, and moves to the end state.
    void Restart(float delay = 0, const TweenCallback& callback = {});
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

    /// The callback is only called while the tween moves forwards. Does nothing if the key has one already.
    void AddTimedCallback(const std::string& key, float time, const TweenCallback& callback);
    void AddTimedCallback(const std::string& key, const TimedCallback& callback);
    void RemoveTimedCallback(const std::string& key);

    /// Called only by a test. Adds one more callback with the key DefaultKey, but only if there is one
    /// already. An empty callback removes the first of them instead.
    void SetTimedCallback(float time, const TweenCallback& callback);
    void ClearAllTimedCallbacks() { _timedCallbacks.clear(); }

    /// Calls a function after some seconds of game time, whether the tween runs or not. Cancels an earlier
    /// call that is still waiting.
    void RunWaitTimer(float waitTime, WaitAction callback);
    void ResetWaitTimer();

    /// Returns how far a movement has come, from 0 to 1, after a share of its duration.
    static float Ease(Method method, float share, bool steeperCurves);

    /// Returns the object's tween, or a new one, set back to its beginning without changing the object.
    template<std::derived_from<Tweener> T>
    static T& InitGO(SceneObject& object);
    template<std::derived_from<Tweener> T>
    static T& InitGO(SceneObject& object, float duration);

    void OnCreate() override;
    void OnStep() override;
    void OnFrame() override;

    /// Calls a method that a template names, such as SetEndState or Reverse. It gets no parameters.
    bool Invoke(std::string_view method) override;

protected:
    /// Changes the property: 0 is the begin state, 1 the end state. A curve may lead below 0 or above 1.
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
    float _amountPerDelta = 1;  // Computed from the cached durations.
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
