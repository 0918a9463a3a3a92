/*
 * Runs the banner's messages along two separate paths, one for texts and one for skeletons. A text
 * goes from StartFeedback through StartCustomFeedback to EnableFeedback, which lets it grow; the
 * end of the growth starts HideLater, and that calls StopFeedback for the fade and the movement. A
 * NoFuel text blinks before it takes the same path. Skeletons run on timers alone and use no
 * tweens. Both paths write _positiveFeedbackType, which decides whether the tweens of the combo or
 * those of the plain text are used.
 */
#include "battle/PositiveFeedback.h"

#include "battle/PositiveFeedbackType.h"
#include "engine/ui/Rectangle.h"
#include "foundation/LocalizationManager.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(PositiveFeedback)

namespace {

// Sizes of the plate behind a combo number: for one digit, and for two digits or more.
constexpr Vec2 NarrowPlate = {90, 62};
constexpr Vec2 WidePlate = {120, 62};
// The disappearing animation starts this long before the skeleton is hidden.
constexpr float DisappearSeconds = 0.3;
constexpr float BlinkSeconds = 0.05;

/// The animations with which a skeleton (an animated figure) of the banner appears and disappears. Some
/// skeletons need only the first one.
struct Motion {
    const char* appear;
    // Null if the skeleton has no such animation and is just hidden when its time is up.
    const char* disappear;
};

// The default case stands for TripleKill, because StartAnimationFeedback returns before this call
// for types without a skeleton.
Motion GetMotion(PositiveFeedbackType type) {
    switch (type) {
        case PositiveFeedbackType::Hit:
            return {"hit", "disappear"};
        case PositiveFeedbackType::CriticalHit:
            return {"critical_hit", "critical_hit_disappear"};
        case PositiveFeedbackType::PerfectShot:
            return {"perfect_shot", "disappear"};
        case PositiveFeedbackType::ToughNut:
            return {"2", nullptr};
        case PositiveFeedbackType::DoubleKill:
            return {"doudle_kill", nullptr};
        default:
            return {"triple_kill", nullptr};
    }
}

}

// Starts with both text groups and all skeletons hidden, whatever their state in the scene. The
// colour handler is needed because tweenColor changes only the label, not the plate behind it.
void PositiveFeedback::OnCreate() {
    comboSceneObject->SetActive(false);
    tweenScale->GetOwner().SetActive(false);
    HideAnimations();
    tweenColor->OnColorChanged.Add(this, &PositiveFeedback::TweenColor_OnColorChanged);
}

// Fades the plate behind a combo number together with the number. Hides both at the end.
void PositiveFeedback::TweenColor_OnColorChanged() {
    comboSliceSprite->color.alpha = tweenColor->GetCurrentColor().alpha;
    // Relies on an end colour with alpha 0, as the default ones have. With any other end colour
    // the combo would stay active after the fade. For plain texts this changes nothing, since
    // their start has already hidden the combo object.
    if (comboSliceSprite->color.alpha == 0)
        comboSceneObject->SetActive(false);
}

// Types without a usual text give an empty string.
std::string PositiveFeedback::PositiveTextByType(PositiveFeedbackType type) {
    switch (type) {
        case PositiveFeedbackType::HitDamage:
            return LocalizationManager::LocalizedStringOrSource(HIT_DAMAGE_KEY);
        case PositiveFeedbackType::Combo:
            return LocalizationManager::LocalizedStringOrSource(COMBO_KEY);
        case PositiveFeedbackType::NoFuel:
            return LocalizationManager::LocalizedStringOrSource(NO_FUEL_KEY);
        default:
            return {};
    }
}

Color PositiveFeedback::ColorByType(PositiveFeedbackType type, bool isBeginColor) const {
    if (type == PositiveFeedbackType::NoFuel)
        return isBeginColor ? noFuelBeginColor : noFuelEndColor;
    return isBeginColor ? generalBeginColor : generalEndColor;
}

// Depends on _positiveFeedbackType, so the type must be set before the tweens of a new text are
// touched.
TweenScale& PositiveFeedback::GetTweenScale() const {
    return _positiveFeedbackType == PositiveFeedbackType::Combo ? *tweenScaleCombo : *tweenScale;
}

TweenPosition& PositiveFeedback::GetTweenPosition() const {
    return _positiveFeedbackType == PositiveFeedbackType::Combo ? *tweenPositionCombo : *tweenPosition;
}

void PositiveFeedback::StartFeedback(PositiveFeedbackType type, int comboNumber) {
    // Stops the blink or the wait of the previous text, which would otherwise end the new one
    // early. The new token is for the tasks of the new text.
    _hitDamageOff.Cancel();
    _hitDamageOff = {};
    std::string text = PositiveTextByType(type);
    if (type == PositiveFeedbackType::Combo) {
        // Replaces the localized text: 3 hits show "X3" on the narrow plate, and 10 hits show
        // "X10" on the wide one.
        text = "X" + std::to_string(comboNumber);
        comboSliceSprite->GetOwner().Get<Rectangle>().SetSize(comboNumber < 10 ? NarrowPlate : WidePlate);
    }
    StartCustomFeedback(type, text, true);
}

// Unlike StartFeedback, doesn't stop the timer of an earlier text, which may then cut the new one short.
void PositiveFeedback::StartCustomFeedback(PositiveFeedbackType type, const std::string& text,
                                           bool isAutoHide) {
    // Must come before TuneDuration and the tween getters below, which choose by this field.
    _positiveFeedbackType = type;
    const bool isCombo = type == PositiveFeedbackType::Combo;
    Text& label = isCombo ? *comboLabel : *feedbackLabel;
    label.SetText(text);
    // Combo and plain text exclude each other, so showing one hides the other at once. This also
    // shows the banner again if a cancelled blink has left it hidden.
    comboSceneObject->SetActive(isCombo);
    tweenScale->GetOwner().SetActive(!isCombo);

    // Both labels share one colour tween, so it has to be pointed at the label in use.
    tweenColor->target = label.GetOwner();
    tweenColor->beginColor = ColorByType(type, true);
    tweenColor->endColor = ColorByType(type, false);
    TuneDuration();
    // Rewinds the tweens and holds them still. Growth begins in EnableFeedback, movement and fade
    // only in StopFeedback.
    for (Tweener* tween :
         std::initializer_list<Tweener*>{&GetTweenScale(), &GetTweenPosition(), &*tweenColor}) {
        tween->ResetTween();
        tween->SetEnabled(false);
    }
    if (type == PositiveFeedbackType::NoFuel)
        Run(_hitDamageOff.Add(BlinkNoFuel()));
    else
        EnableFeedback(isAutoHide);
    _isFeedbackActive = true;
}

void PositiveFeedback::TuneDuration() {
    const bool isNoFuel = _positiveFeedbackType == PositiveFeedbackType::NoFuel;
    _viewDuration = isNoFuel ? viewNoFuelDuration : viewGeneralDuration;
    GetTweenScale().duration = isNoFuel ? startNoFuelDuration : startGeneralDuration;
    GetTweenPosition().duration = tweenColor->duration = isNoFuel ? endNoFuelDuration : endGeneralDuration;
}

// Without automatic hiding, the callback is empty, so nothing follows the growth until someone
// calls StopFeedback.
void PositiveFeedback::EnableFeedback(bool isAutoHide) {
    const TweenCallback hide(this, &PositiveFeedback::TweenScale_OnFinished);
    GetTweenScale().SetEndState(0, isAutoHide ? hide : TweenCallback());
}

void PositiveFeedback::TweenScale_OnFinished(ITweener&) {
    Run(_hitDamageOff.Add(HideLater()));
}

Task<> PositiveFeedback::HideLater() {
    co_await Seconds(_viewDuration);
    StopFeedback();
}

Task<> PositiveFeedback::BlinkNoFuel() {
    SceneObject& banner = GetTweenScale().GetOwner();
    GetTweenScale().SetEndStateImmediately();
    for (const bool isShown : {false, true, false}) {
        banner.SetActive(isShown);
        co_await Seconds(BlinkSeconds);
    }
    banner.SetActive(true);
    EnableFeedback(true);
}

void PositiveFeedback::StopFeedback() {
    // Lets only the first call after a start begin the fade. If a caller stops the text before
    // HideLater does, the later call doesn't restart the fade.
    if (!std::exchange(_isFeedbackActive, false))
        return;
    for (Tweener* tween : std::initializer_list<Tweener*>{&GetTweenPosition(), &*tweenColor}) {
        tween->ResetTween();
        tween->SetEndState();
    }
}

// Returns null for types that are shown as text.
SkeletonAnimation* PositiveFeedback::FindAnimation(PositiveFeedbackType type) const {
    switch (type) {
        case PositiveFeedbackType::Hit:
            return hitAnimation.Get();
        case PositiveFeedbackType::CriticalHit:
            return criticalHitAnimation.Get();
        case PositiveFeedbackType::PerfectShot:
            return perfectShotAnimation.Get();
        case PositiveFeedbackType::ToughNut:
            return toughNutAnimation.Get();
        case PositiveFeedbackType::DoubleKill:
            return doubleKillAnimation.Get();
        case PositiveFeedbackType::TripleKill:
            return tripleKillAnimation.Get();
        default:
            return nullptr;
    }
}

// An earlier figure that is still visible cuts the new one short.
void PositiveFeedback::StartAnimationFeedback(PositiveFeedbackType type) {
    HideAnimations();
    _positiveFeedbackType = type;
    SkeletonAnimation* animation = FindAnimation(type);
    if (!animation)
        return;
    animation->GetOwner().SetActive(true);
    Skeleton& skeleton = animation->GetSkeleton();
    const Motion motion = GetMotion(type);
    skeleton.Reset();
    skeleton.Play(motion.appear);
    // Without this, showing the same type again could let the older timer play the disappearing
    // animation over the new appearance.
    _disappearing.Cancel();
    _disappearing = {};
    // With the default of 0.5 seconds, the figure begins to disappear after 0.5 - 0.3 = 0.2
    // seconds.
    if (motion.disappear)
        Run(_disappearing.Add(After(
            viewGeneralDuration - DisappearSeconds,
            [&skeleton, motion] { skeleton.Play(motion.disappear); })));
    Run(After(viewGeneralDuration, [this] { HideAnimations(); }));
}

// Needs all six references to be set, since it goes through each of them whichever one is visible.
void PositiveFeedback::HideAnimations() const {
    for (const SkeletonAnimation* animation :
         {&*hitAnimation, &*criticalHitAnimation, &*perfectShotAnimation, &*toughNutAnimation,
          &*doubleKillAnimation, &*tripleKillAnimation})
        animation->GetOwner().SetActive(false);
}

}
