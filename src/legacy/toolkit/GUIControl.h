#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUIControl;

/// Seconds until a part of a control appears or disappears, plus or minus up to half the variance.
struct ShowableObject {
    FIELDS(ShowableObject, void, showDelay, showDelayVariance, hideDelay, hideDelayVariance)

    float showDelay = 0;
    float showDelayVariance = 0;
    float hideDelay = 0;
    float hideDelayVariance = 0;

    float ChooseShowDelay() const;
    float ChooseHideDelay() const;
};

/// A tween that shows a control in its end state, and hides it in its begin state.
struct TweenData : ShowableObject {
    FIELDS(TweenData, ShowableObject, tween, showDurationScale, hideDurationScale)

    Ref<Tweener> tween;
    float showDurationScale = 1;
    float hideDurationScale = 1;
};

struct ControlData : ShowableObject {
    FIELDS(ControlData, ShowableObject, control)

    Ref<GUIControl> control;
};

/// What to do when a control has appeared or disappeared.
struct ActionWithInvokes {
    std::function<void(GUIControl&)> onFinished;  ///< May be empty.
    bool callInvokes = true;
};

/// A part of the interface that appears and disappears with tweens, each after its own delay, together with
/// the controls inside of it:
///
///     GUIControl:
///         tweensData: [{tween: /Row, showDelay: 0.2}]
///         controlsData: [{control: /Total, showDelay: 0.5}]
///         deactivateOnHideObjects: [/]
///
/// A class that overrides only one Show or Hide writes "using GUIControl::Show;" to keep the other.
class GUIControl : public Component {
    FIELDS(GUIControl, Component, tweensData, controlsData, deactivateOnHideObjects,
           notUsedForScreenAnimatingCondition, isAnimatingIgnoreTimeScale)

public:
    using Callback = std::function<void(GUIControl&)>;

    std::vector<TweenData> tweensData;
    std::vector<ControlData> controlsData;

    /// Objects that are active while the control is shown, and inactive while it is hidden.
    std::vector<Ref<SceneObject>> deactivateOnHideObjects;

    /// If true, the outer control doesn't wait for the animations of this one.
    bool notUsedForScreenAnimatingCondition = false;
    /// If true, the end of the animations is noticed even while the game is paused.
    bool isAnimatingIgnoreTimeScale = false;

    // Nothing reads the parameter callInvokes. Show and Hide only pass it on to the controls inside.

    /// Begins with the hidden state. Calls back after all animations, but not if the object is inactive.
    virtual void Show(Callback onFinished, bool immediately = false, float delay = 0,
                      bool callInvokes = true);
    void Show(Callback onFinished, bool immediately, bool callInvokes) {
        Show(std::move(onFinished), immediately, 0, callInvokes);
    }
    virtual void Show() { Show({}); }
    void ShowImmediately() { Show({}, true); }

    /// Begins with the current state. Calls back after all animations.
    virtual void Hide(Callback onFinished, bool immediately = false, float delay = 0,
                      bool callInvokes = true);
    void Hide(Callback onFinished, bool immediately, bool callInvokes) {
        Hide(std::move(onFinished), immediately, 0, callInvokes);
    }
    virtual void Hide() { Hide({}); }
    void HideImmediately() { Hide({}, true); }

    /// A part of Hide: only plays the tweens, and hides the controls inside.
    virtual void HideControls(bool immediately = false, float delay = 0, bool callInvokes = true);

    // IsShown and IsHidden are both true for a control without tweens and inner controls.
    bool IsShown() const;
    bool IsHidden() const;
    bool IsAnimating() const { return !IsShown() && !IsHidden(); }

    // Seconds that the control takes to appear or disappear, without the random part of the delays.
    float GetShowDuration() const;
    float GetHideDuration() const;

    // Switch the control on or off, with the objects of its tweens and the controls inside.
    void ActivateControl() { SetControlActive(true); }
    void DeactivateControl() { SetControlActive(false); }

    void DeactivateObjectsToHide();

protected:
    virtual void ShowTweenData(bool immediately, float delay);
    virtual void HideTweenData(bool immediately, float delay);

    /// Waits until all animations have ended, and calls back. If the control is hidden then, switches off
    /// deactivateOnHideObjects, and its own object if that has shrunk to nothing.
    virtual Task<> StartAnimation(ActionWithInvokes actionWithInvokes);

    virtual Task<> WaitForRealTimeSeconds(float time);

private:
    float GetDuration(float ShowableObject::*delay, float TweenData::*scale,
                      float (GUIControl::*getInner)() const) const;
    void SetControlActive(bool isActive);
};

}
