/*
 * Runs bounces as a chain. Play starts the tween after startDelay, and at its end BounceDone
 * either restarts it after a pause or ends the chain. _isBouncing tells whether the chain may go
 * on, and _sessionTime, which OnFrame advances, tells ChoosePause when a longer pause is due.
 */
#include "legacy/toolkit/GUIBounceControl.h"

#include "engine/core/Random.h"
#include "foundation/extensions/SceneObjectExtension.h"

namespace GameFlow {

COMPONENT(GUIBounceControl)

TweenScale& GUIBounceControl::GetBounceTween() {
    return SceneObjectExtension::GetRequiredComponent(GetOwner(), bounceTween);
}

void GUIBounceControl::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIControl::Show(std::move(onFinished), immediately, delay, callInvokes);
    Play();
}

void GUIBounceControl::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIControl::Hide(std::move(onFinished), immediately, delay, callInvokes);
    Stop(immediately);
}

void GUIBounceControl::Play() {
    TweenScale& tween = GetBounceTween();
    tween.duration = duration;
    tween.SetBeginStateImmediately();
    _sessionTime = 0;
    _isBouncing = true;
    tween.SetEndState(startDelay, {this, &GUIBounceControl::BounceDone});
}

void GUIBounceControl::Stop(bool immediately) {
    _isBouncing = false;
    // The tween runs on to its end, where BounceDone finds _isBouncing false and doesn't restart
    // it.
    if (!immediately)
        return;
    TweenScale& tween = GetBounceTween();
    // Without its callback, the bounce that is cut off here can't continue the chain.
    tween.OnFinished = {};
    tween.SetBeginStateImmediately();
    tween.SetEnabled(false);
}

void GUIBounceControl::BounceDone(ITweener&) {
    TweenScale& tween = GetBounceTween();
    tween.OnFinished = {};
    _isBouncing = _isBouncing && loopBounce && GetOwner().IsActiveInHierarchy();
    if (!_isBouncing)
        return;
    tween.Restart(ChoosePause(), {this, &GUIBounceControl::BounceDone});
}

float GUIBounceControl::ChoosePause() {
    float pause = middleDelay;
    // With a middleDelay of 2 and 25 percent, the pause lies between 1.5 and 2.5 seconds.
    if (randomMiddleDelay)
        pause += middleDelay * Random::Range(-randomMiddleDelayPercent, randomMiddleDelayPercent) / 100;
    if (bounceSessionTime > 0 && _sessionTime > bounceSessionTime) {
        pause += bounceSessionDelay;
        // Starts below zero to make up for the extra pause: with a bounceSessionDelay of 3, the
        // count goes from -3 back to 0 in those 3 seconds. Ordinary pauses do count as session
        // time.
        _sessionTime = -bounceSessionDelay;
    }
    return pause;
}

void GUIBounceControl::OnFrame() {
    if (_isBouncing)
        _sessionTime += Time::Delta();
}

void GUIBounceControl::OnEnable() {
    // Takes back what OnDisable did, but not for a control that was stopped in the meantime.
    if (_isBouncing)
        GetBounceTween().SetEnabled(true);
}

void GUIBounceControl::OnDisable() {
    if (bounceTween)
        bounceTween->SetEnabled(false);
}

}
