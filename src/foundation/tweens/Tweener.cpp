/*
 * Moves a factor between 0 and 1 and lets a derived class apply it to a property. Start sets the
 * delay, callback and direction and enables the tween. From then on OnStep or OnFrame calls
 * Advance, which changes _factor and hands it to Sample, where it is eased for TweenUpdateRuntime.
 * A Once tween disables itself at the end and then calls back; the other styles run until
 * something disables them.
 */
#include "foundation/tweens/Tweener.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <numbers>

namespace GameFlow {

COMPONENT(Tweener)

Tweener::Tweener() {
    SetEnabled(false);
}

void Tweener::OnCreate() {
    if (shouldSetBeginStateAtStart)
        SetBeginStateImmediately();
}

void Tweener::Play(bool isForward) {
    _isReversed = !isForward;
    SetEnabled(true);
}

void Tweener::ResetTween(bool isFinished) {
    _factor = _isReversed ? 1 : 0;
    Sample(_factor, isFinished);
}

// Clearing _started makes the next Advance take a new start time, even if the tween is already
// running.
void Tweener::SetDelay(float delay) {
    _delay = delay;
    _started = false;
}

void Tweener::SetBeginState(float delay, const TweenCallback& callback) {
    Start(true, delay, callback);
}

void Tweener::SetEndState(float delay, const TweenCallback& callback) {
    Start(false, delay, callback);
}

// _factor is kept, so a tween that is turned round at 0.4 goes back from 0.4. On an inactive
// object, only the given callback is called: OnFinished and invokeWhenFinished are left alone.
void Tweener::Start(bool isReversed, float delay, const TweenCallback& callback) {
    if (GetOwner().IsActiveInHierarchy()) {
        SetDelay(delay);
        OnFinished = callback;
        Play(!isReversed);
    } else {
        isReversed ? SetBeginStateImmediately() : SetEndStateImmediately();
        callback(*this);
    }
}

void Tweener::Restart(float delay, const TweenCallback& callback) {
    SetBeginStateImmediately();
    SetEndState(delay, callback);
}

void Tweener::SetBeginStateImmediately() {
    _factor = 0;
    Sample(0, true);
}

void Tweener::SetEndStateImmediately() {
    _factor = 1;
    Sample(1, true);
}

float Tweener::GetAmountPerDelta() {
    // Computed again only if a duration has changed. 0.5 seconds with a scale of 0.5 give 4 per
    // second. A duration of 0 gives 10000, so that the next frame passes the end.
    if (_cachedDuration != duration || _cachedScaleDuration != scaleDuration) {
        _cachedDuration = duration;
        _cachedScaleDuration = scaleDuration;
        const float seconds = duration * scaleDuration;
        _amountPerDelta = seconds > 0 ? 1 / seconds : 10000;
    }
    // PingPong flips the sign of _amountPerDelta itself, so the direction follows from both signs
    // together.
    return _isReversed ? -_amountPerDelta : _amountPerDelta;
}

void Tweener::OnStep() {
    if (movesInSteps)
        Advance();
}

void Tweener::OnFrame() {
    if (!movesInSteps)
        Advance();
}

void Tweener::Advance() {
    if (ignoreTimeScale)
        Advance(Time::RealDelta(), Time::RealNow());
    else
        Advance(Time::Delta(), Time::Now());
}

void Tweener::Advance(float delta, double now) {
    // The delay counts from the first call after SetDelay; later calls keep _startTime.
    if (!std::exchange(_started, true))
        _startTime = now + _delay;
    if (now < _startTime - Time::Tolerance)
        return;

    const float before = _factor;
    _factor += delta * GetAmountPerDelta();
    // Must come before the factor is clamped or wrapped: a step from 0.95 to 1.05 then still
    // passes a callback at time 1.
    CallTimedCallbacks(before);

    const bool isBeyond = _factor < 0 || _factor > 1;
    if (isBeyond && style == Style::Once) {
        _factor = std::clamp(_factor, 0.0f, 1.0f);
        Sample(_factor, true);
        // Comes before the callbacks, because one of them may start the tween again, and disabling
        // it afterwards would stop it.
        SetEnabled(false);
        OnFinished(*this);
        invokeWhenFinished.Call();
        return;
    }
    if (isBeyond && style == Style::PingPong) {
        // Reflects the overshoot: 1.2 becomes 0.8, and -0.2 becomes 0.2.
        _factor = _factor > 1 ? 1 - (_factor - std::floor(_factor)) : -_factor - std::floor(-_factor);
        _amountPerDelta = -_amountPerDelta;
    } else if (isBeyond) {
        // Wraps round: 1.2 becomes 0.2, and -0.2 becomes 0.8.
        _factor -= std::floor(_factor);
    }
    Sample(_factor, false);
}

// The loop uses an index because a callback may add or remove timed callbacks.
void Tweener::CallTimedCallbacks(float before) {
    for (std::size_t i = 0; i < _timedCallbacks.size(); ++i) {
        const TimedCallback& timed = _timedCallbacks[i].second;
        if (before < timed.time && timed.time < _factor)
            timed.callback(*this);
    }
}

void Tweener::Sample(float factor, bool isFinished) {
    const float share = Ease(method, std::clamp(factor, 0.0f, 1.0f), steeperCurves);
    TweenUpdateRuntime(useCurve ? animationCurve.At(share) : share, isFinished);
}

float Tweener::Ease(Method method, float share, bool steeperCurves) {
    constexpr float Pi = std::numbers::pi_v<float>;
    switch (method) {
        case Method::Linear:
            break;
        case Method::EaseIn:
            share = engine::Ease(InSine, share);
            // Squaring lowers the values in between but keeps 0 and 1: 0.3 becomes 0.09.
            return steeperCurves ? share * share : share;
        case Method::EaseOut:
            share = engine::Ease(OutSine, share);
            return steeperCurves ? 1 - (1 - share) * (1 - share) : share;
        case Method::EaseInOut: {
            // Slow at both ends and symmetric: 0.25 becomes about 0.09, and 0.75 about 0.91.
            share -= std::sin(2 * Pi * share) / (2 * Pi);
            if (!steeperCurves)
                return share;
            const float side = share < 0.5f ? -1 : 1;
            // Twice the distance to the nearer end. Squaring it draws the value towards that end:
            // 0.09 has a rest of 0.18 and becomes about 0.016.
            const float rest = 1 - side * (2 * share - 1);
            return side * (1 - rest * rest) * 0.5f + 0.5f;
        }
    }
    return share;
}

void Tweener::AddTimedCallback(const std::string& key, float time, const TweenCallback& callback) {
    AddTimedCallback(key, {callback, time});
}

void Tweener::AddTimedCallback(const std::string& key, const TimedCallback& callback) {
    // An empty key or callback is ignored. To replace the callback of a key, remove it first.
    if (!key.empty() && !callback.callback.IsEmpty() && FindTimedCallback(key) == _timedCallbacks.end())
        _timedCallbacks.emplace_back(key, callback);
}

void Tweener::RemoveTimedCallback(const std::string& key) {
    const auto found = FindTimedCallback(key);
    if (found != _timedCallbacks.end())
        _timedCallbacks.erase(found);
}

void Tweener::SetTimedCallback(float time, const TweenCallback& callback) {
    if (callback.IsEmpty())
        RemoveTimedCallback(DefaultKey);
    else if (FindTimedCallback(DefaultKey) != _timedCallbacks.end())
        _timedCallbacks.emplace_back(DefaultKey, TimedCallback{callback, time});
}

Tweener::TimedCallbacks::iterator Tweener::FindTimedCallback(const std::string& key) {
    return std::ranges::find(_timedCallbacks, key, &TimedCallbacks::value_type::first);
}

void Tweener::RunWaitTimer(float waitTime, WaitAction callback) {
    ResetWaitTimer();
    _waitAndDo = After(waitTime, std::move(callback));
    Run(*_waitAndDo);
}

void Tweener::ResetWaitTimer() {
    if (_waitAndDo)
        _waitAndDo->Stop();
}

bool Tweener::Invoke(std::string_view method) {
    // The methods take no parameters, so SetEndState leads to SetEndStateDefault, which passes no
    // delay and no callback. A new method must be listed here before Invoke finds it.
    static const std::map<std::string_view, void (Tweener::*)()> Methods = {
        {"SetBeginState", &Tweener::SetBeginStateDefault},
        {"SetBeginStateDefault", &Tweener::SetBeginStateDefault},
        {"SetBeginStateImmediately", &Tweener::SetBeginStateImmediately},
        {"SetEndState", &Tweener::SetEndStateDefault},
        {"SetEndStateDefault", &Tweener::SetEndStateDefault},
        {"SetEndStateImmediately", &Tweener::SetEndStateImmediately},
        {"Reverse", &Tweener::Reverse},
        {"ResetScaleDuration", &Tweener::ResetScaleDuration},
        {"SwitchOnCurve", &Tweener::SwitchOnCurve},
        {"SwitchOffCurve", &Tweener::SwitchOffCurve},
        {"ClearAllTimedCallbacks", &Tweener::ClearAllTimedCallbacks},
        {"ResetWaitTimer", &Tweener::ResetWaitTimer},
    };
    const auto found = Methods.find(method);
    if (found == Methods.end())
        return false;
    (this->*found->second)();
    return true;
}

}
