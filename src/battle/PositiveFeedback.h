#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(PositiveFeedbackType)
class ITweener;
class TweenColor;
class TweenPosition;
class TweenScale;

/// The banner over a match. It praises good shots, and warns when the fuel is used up.
///
/// Texts and numbers grow, stay for a while, and then fade while they move away. Hit, CriticalHit,
/// PerfectShot, ToughNut, DoubleKill and TripleKill are animated skeletons instead. A new text replaces the
/// current text at once, and a new skeleton the current skeleton.
class PositiveFeedback : public Component {
    FIELDS(PositiveFeedback, Component, tweenScale, tweenPosition, feedbackLabel, tweenScaleCombo,
           tweenPositionCombo, comboSceneObject, comboLabel, comboSliceSprite, tweenColor, hitAnimation,
           criticalHitAnimation, perfectShotAnimation, toughNutAnimation, doubleKillAnimation,
           tripleKillAnimation, generalBeginColor, generalEndColor, noFuelBeginColor, noFuelEndColor,
           startGeneralDuration, viewGeneralDuration, endGeneralDuration, startNoFuelDuration,
           viewNoFuelDuration, endNoFuelDuration)

public:
    static constexpr const char* NO_FUEL_KEY = "ui.game.feedback.nofuel";
    static constexpr const char* HIT_DAMAGE_KEY = "ui.game.feedback.hitdamage";
    static constexpr const char* COMBO_KEY = "ui.game.feedback.combo";

    // The components that show a text.
    Ref<TweenScale> tweenScale;
    Ref<TweenPosition> tweenPosition;
    Ref<Text> feedbackLabel;

    // The components that show a combo, which is the number of pieces of a shot that have hit.
    Ref<TweenScale> tweenScaleCombo;
    Ref<TweenPosition> tweenPositionCombo;
    Ref<SceneObject> comboSceneObject;
    Ref<Text> comboLabel;
    Ref<Sprite> comboSliceSprite;  ///< The plate behind the combo number.

    Ref<TweenColor> tweenColor;  ///< The animation that changes the colour of the visible text.

    Ref<SkeletonAnimation> hitAnimation;
    Ref<SkeletonAnimation> criticalHitAnimation;
    Ref<SkeletonAnimation> perfectShotAnimation;
    Ref<SkeletonAnimation> toughNutAnimation;
    Ref<SkeletonAnimation> doubleKillAnimation;
    Ref<SkeletonAnimation> tripleKillAnimation;

    Color generalBeginColor;
    Color generalEndColor = {255, 255, 255, 0};
    Color noFuelBeginColor;
    Color noFuelEndColor = {255, 255, 255, 0};

    // Seconds in which a text appears, stays and disappears.
    float startGeneralDuration = 0.5;
    float viewGeneralDuration = 0.5;  ///< Also for animated skeletons.
    float endGeneralDuration = 0.5;
    float startNoFuelDuration = 0.1;
    float viewNoFuelDuration = 0.1;
    float endNoFuelDuration = 0.1;

    void StartFeedback(PositiveFeedbackType type, int comboNumber = 0);

    /// Shows the given text. If isAutoHide is false, the text stays until StopFeedback.
    void StartCustomFeedback(PositiveFeedbackType type, const std::string& text, bool isAutoHide);
    void StopFeedback();
    bool IsFeedbackActive() const { return _isFeedbackActive; }

    void StartAnimationFeedback(PositiveFeedbackType type);

    /// The type of the latest message.
    PositiveFeedbackType GetPositiveFeedbackType() const { return _positiveFeedbackType; }

    // The usual text for a type of message, and the colours in which the text appears and disappears.
    static std::string PositiveTextByType(PositiveFeedbackType type);
    Color ColorByType(PositiveFeedbackType type, bool isBeginColor) const;

    void OnCreate() override;

private:
    TweenScale& GetTweenScale() const;
    TweenPosition& GetTweenPosition() const;

    void TuneDuration();
    void EnableFeedback(bool isAutoHide);
    Task<> HideLater();
    Task<> BlinkNoFuel();
    void TweenScale_OnFinished(ITweener&);
    void TweenColor_OnColorChanged();

    SkeletonAnimation* FindAnimation(PositiveFeedbackType type) const;
    void HideAnimations() const;

    PositiveFeedbackType _positiveFeedbackType{};
    bool _isFeedbackActive = false;
    float _viewDuration = 0;
    CancelToken _hitDamageOff;  // Cancels the task that ends the text.
    CancelToken _disappearing;  // Cancels the task that lets an animated praise disappear.
};

}
