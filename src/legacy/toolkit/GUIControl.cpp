/*
 * Shows and hides a control by running its tweens to their end or begin state, and does the same
 * for its inner controls down the tree. Show and Hide start the parts, each with its own delay.
 * StartAnimation then polls until nothing moves, calls back, and deactivates what is hidden. The
 * state isn't stored: IsShown and IsHidden work it out from the tweens and inner controls at each
 * call.
 */
#include "legacy/toolkit/GUIControl.h"

#include "engine/core/Random.h"
#include "foundation/CustomDebug.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIControl)

namespace {

// The variance is the full width of the range: a delay of 1 with a variance of 0.4 gives 0.8 to
// 1.2.
float Vary(float delay, float variance) {
    return delay + Random::Range(-variance / 2, variance / 2);
}

/// Checks all inner tweens and controls, except those with notUsedForScreenAnimatingCondition.
bool AreAll(const GUIControl& control, bool (Tweener::*isTweenThere)() const,
            bool (GUIControl::*isControlThere)() const) {
    // Unset entries pass, and so does an empty list, for which all_of is true. The member pointers
    // let IsShown and IsHidden share this check, and since they point to those same methods for
    // inner controls, the check goes down the whole tree.
    return std::ranges::all_of(
               control.tweensData,
               [&](const TweenData& data) {
                   return !data.tween || data.tween->notUsedForScreenAnimatingCondition ||
                          (*data.tween.*isTweenThere)();
               }) &&
           std::ranges::all_of(
               control.controlsData,
               [&](const ControlData& data) {
                   return !data.control || data.control->notUsedForScreenAnimatingCondition ||
                          (*data.control.*isControlThere)();
               });
}

}

// Draws a new random delay at each call, so parts with equal settings can start at different
// moments.
float ShowableObject::ChooseShowDelay() const {
    return Vary(showDelay, showDelayVariance);
}

float ShowableObject::ChooseHideDelay() const {
    return Vary(hideDelay, hideDelayVariance);
}

void GUIControl::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    if (IsDestroyed())
        return CustomDebug::Log("Screen was destroyed before show method called");
    // Must come before the check below: IsActiveInHierarchy can only be true once the object
    // itself is active. After that, it is false only because of a parent.
    GetOwner().SetActive(true);
    for (const auto& object : deactivateOnHideObjects)
        if (object)
            object->SetActive(true);
    const bool isActive = GetOwner().IsActiveInHierarchy();
    // Under an inactive parent the parts jump straight to their end state, and no animation is
    // started.
    immediately = immediately || !isActive;

    ShowTweenData(immediately, delay);
    for (const ControlData& data : controlsData)
        if (data.control)
            data.control->Show({}, immediately, data.ChooseShowDelay() + delay, callInvokes);
    if (isActive)
        Run(StartAnimation({std::move(onFinished), callInvokes}));
}

void GUIControl::ShowTweenData(bool immediately, float delay) {
    for (const TweenData& data : tweensData) {
        if (!data.tween)
            continue;
        if (immediately) {
            data.tween->SetEndStateImmediately();
            data.tween->SetEnabled(false);
        } else {
            // Set anew before each run, because showing and hiding share the tween but have a
            // scale each.
            data.tween->scaleDuration = data.showDurationScale;
            data.tween->Restart(data.ChooseShowDelay() + delay);
        }
    }
}

void GUIControl::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    // Checked before anything is hidden, so that an inactive control takes the immediate path and
    // doesn't start an animation.
    immediately = immediately || !GetOwner().IsActiveInHierarchy();
    HideControls(immediately, delay, callInvokes);
    if (!immediately)
        return Run(StartAnimation({std::move(onFinished), callInvokes}));
    // On the immediate path the listed objects go off before the callback, whereas StartAnimation
    // calls back first.
    DeactivateObjectsToHide();
    if (onFinished)
        onFinished(*this);
}

void GUIControl::HideControls(bool immediately, float delay, bool callInvokes) {
    HideTweenData(immediately, delay);
    for (const ControlData& data : controlsData)
        if (data.control)
            data.control->Hide({}, immediately, data.ChooseHideDelay() + delay, callInvokes);
        else
            CustomDebug::LogError(GetOwner().name + ": Child control on GUIControl component not set!");
}

// Unset tweens are reported here, while ShowTweenData passes over them silently.
void GUIControl::HideTweenData(bool immediately, float delay) {
    for (const TweenData& data : tweensData) {
        if (!data.tween) {
            CustomDebug::LogError(GetOwner().name + ": Tween on GUIControl component not set!");
        } else if (immediately) {
            data.tween->SetBeginStateImmediately();
            data.tween->SetEnabled(false);
        } else {
            data.tween->scaleDuration = data.hideDurationScale;
            data.tween->SetBeginState(data.ChooseHideDelay() + delay);
        }
    }
}

Task<> GUIControl::WaitForRealTimeSeconds(float time) {
    return RealSeconds(time);
}

// Waits for the end of the animation by polling, so the callback can come about 0.1 seconds after
// the last movement. Show and Hide both end here.
Task<> GUIControl::StartAnimation(ActionWithInvokes actionWithInvokes) {
    constexpr float Pause = 0.1f;
    while (IsAnimating()) {
        // With isAnimatingIgnoreTimeScale, the polling goes by real time and so doesn't depend on
        // the speed of game time.
        const Task<> pause = isAnimatingIgnoreTimeScale ? WaitForRealTimeSeconds(Pause) : Seconds(Pause);
        co_await pause;
    }
    if (actionWithInvokes.onFinished)
        actionWithInvokes.onFinished(*this);
    // Checked after the callback, which may have shown the control again. In that case nothing
    // must be deactivated.
    if (!IsHidden())
        co_return;
    DeactivateObjectsToHide();
    const Vec3& scale = GetTransform().GetScale();
    // Turns off the whole object only if it has shrunk to almost nothing in x or y. A control
    // hidden in another way, at a scale of 1, stays active.
    if (scale.x < 0.01f || scale.y < 0.01f)
        GetOwner().SetActive(false);
}

bool GUIControl::IsShown() const {
    return AreAll(*this, &Tweener::IsEndStateSet, &GUIControl::IsShown);
}

bool GUIControl::IsHidden() const {
    return AreAll(*this, &Tweener::IsBeginStateSet, &GUIControl::IsHidden);
}

float GUIControl::GetShowDuration() const {
    // Takes the plain delay without its variance, so a real run can last longer or shorter than
    // this.
    return GetDuration(&ShowableObject::showDelay, &TweenData::showDurationScale,
                       &GUIControl::GetShowDuration);
}

float GUIControl::GetHideDuration() const {
    return GetDuration(&ShowableObject::hideDelay, &TweenData::hideDurationScale,
                       &GUIControl::GetHideDuration);
}

float GUIControl::GetDuration(float ShowableObject::*delay, float TweenData::*scale,
                              float (GUIControl::*getInner)() const) const {
    // The parts run side by side, so the longest one counts and not the sum. A tween with delay
    // 0.2, duration 0.5 and scale 2 takes 1.2 seconds. An inner control with delay 0.3 that needs
    // 1 second takes 1.3, which is the result. Without any parts it is 0.
    float longest = 0;
    for (const TweenData& data : tweensData)
        if (data.tween)
            longest = std::max(longest, data.*delay + data.tween->duration * data.*scale);
    for (const ControlData& data : controlsData)
        if (data.control)
            longest = std::max(longest, data.*delay + (*data.control.*getInner)());
    return longest;
}

// Switches the objects of this control, its tweens and all inner controls on or off at once. It
// plays no animation and leaves the state of the tweens alone, so IsShown and IsHidden don't
// change through it.
void GUIControl::SetControlActive(bool isActive) {
    GetOwner().SetActive(isActive);
    for (const TweenData& data : tweensData)
        if (data.tween)
            data.tween->GetOwner().SetActive(isActive);
    for (const ControlData& data : controlsData)
        if (data.control)
            data.control->SetControlActive(isActive);
}

// The counterpart of the loop at the start of Show, which activates the same objects again. Unset
// entries are skipped in both.
void GUIControl::DeactivateObjectsToHide() {
    for (const auto& object : deactivateOnHideObjects)
        if (object)
            object->SetActive(false);
}

}
