#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUIControl;

/// When a part of a control comes and goes, in seconds. Each time up to half of the variance is added or
/// taken away.
struct ShowableObject {
    FIELDS(ShowableObject, void, showDelay, showDelayVariance, hideDelay, hideDelayVariance)

    float showDelay = 0;
    float showDelayVariance = 0;
    float hideDelay = 0;
    float hideDelayVariance = 0;

    float ChooseShowDelay() const;
    float ChooseHideDelay() const;
};

/// A tween whose end state is the shown look, and its begin state the hidden one.
struct TweenData : ShowableObject {
    FIELDS(TweenData, ShowableObject, tween, showDurationScale, hideDurationScale)

    Ref<Tweener> tween;
    float showDurationScale = 1;
    float hideDurationScale = 1;
};

/// A control inside of another one.
struct ControlData : ShowableObject {
    FIELDS(ControlData, ShowableObject, control)

    Ref<GUIControl> control;
};

/// What happens once a control has come to rest.
struct ActionWithInvokes {
    std::function<void(GUIControl&)> onFinished;  ///< Or nothing.
    bool callInvokes = true;
};

/// A piece of the interface that comes and goes with tweens, each after its own delay, together with the
/// controls inside of it:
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

    /// Switched on whenever it is shown, and off when it is hidden.
    std::vector<Ref<SceneObject>> deactivateOnHideObjects;

    bool notUsedForScreenAnimatingCondition = false;  ///< The control around it does not wait for it.
    bool isAnimatingIgnoreTimeScale = false;          ///< Looks for its end in real time.

    // The last argument is only handed on, to the controls inside too: classes may do with it what they like.

    /// Always begins with the hidden look. Calls back once everything has come to rest.
    virtual void Show(Callback onFinished, bool immediately = false, float delay = 0,
                      bool callInvokes = true);
    void Show(Callback onFinished, bool immediately, bool callInvokes) {
        Show(std::move(onFinished), immediately, 0, callInvokes);
    }
    virtual void Show() { Show({}); }
    void ShowImmediately() { Show({}, true); }

    /// Begins with the look it has.
    virtual void Hide(Callback onFinished, bool immediately = false, float delay = 0,
                      bool callInvokes = true);
    void Hide(Callback onFinished, bool immediately, bool callInvokes) {
        Hide(std::move(onFinished), immediately, 0, callInvokes);
    }
    virtual void Hide() { Hide({}); }
    void HideImmediately() { Hide({}, true); }

    /// Only plays the tweens and hides the controls inside.
    virtual void HideControls(bool immediately = false, float delay = 0, bool callInvokes = true);

    // One without tweens and controls is both at any time.
    bool IsShown() const;
    bool IsHidden() const;
    bool IsAnimating() const { return !IsShown() && !IsHidden(); }

    // Seconds, without variances.
    float GetShowDuration() const;
    float GetHideDuration() const;

    // Switches on or off: the control, whatever its tweens are on, and the controls inside.
    void ActivateControl() { SetControlActive(true); }
    void DeactivateControl() { SetControlActive(false); }
    void DeactivateObjectsToHide();

protected:
    virtual void ShowTweenData(bool immediately, float delay);
    virtual void HideTweenData(bool immediately, float delay);

    /// Waits until everything is at rest, and calls back.
    virtual Task<> StartAnimation(ActionWithInvokes actionWithInvokes);

    virtual Task<> WaitForRealTimeSeconds(float time);

private:
    float GetDuration(float ShowableObject::*delay, float TweenData::*scale,
                      float (GUIControl::*getInner)() const) const;
    void SetControlActive(bool isActive);
};

}
