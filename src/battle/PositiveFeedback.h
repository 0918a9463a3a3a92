#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(PositiveFeedbackType)
class ITweener;
class TweenColor;
class TweenPosition;
class TweenScale;

/// The banner over a match: praises good shots, and says when the fuel is gone. One follows another at once.
///
/// Words and numbers grow, stay a while, and fade on their way out. The six great praises are skeletons.
class PositiveFeedback : public Component {
    FIELDS(PositiveFeedback, Component, tweenScale, tweenPosition, feedbackLabel, tweenScaleCombo,
           tweenPositionCombo, comboSceneObject, comboLabel, comboSliceSprite, tweenColor, hitAnimation,
           criticalHitAnimation, perfectShotAnimation, toughNutAnimation, doubleKillAnimation,
           tripleKillAnimation, generalBeginColor, generalEndColor, noFuelBeginColor, noFuelEndColor,
           startGeneralDuration, viewGeneralDuration, endGeneralDuration, startNoFuelDuration,
           viewNoFuelDuration, endNoFuelDuration)

public:
    // Texts.
    static constexpr const char* NO_FUEL_KEY = "ui.game.feedback.nofuel";
    static constexpr const char* HIT_DAMAGE_KEY = "ui.game.feedback.hitdamage";
    static constexpr const char* COMBO_KEY = "ui.game.feedback.combo";

    // Words.
    Ref<TweenScale> tweenScale;
    Ref<TweenPosition> tweenPosition;
    Ref<Text> feedbackLabel;

    // How many pieces of a shot have hit.
    Ref<TweenScale> tweenScaleCombo;
    Ref<TweenPosition> tweenPositionCombo;
    Ref<SceneObject> comboSceneObject;
    Ref<Text> comboLabel;
    Ref<Sprite> comboSliceSprite;  ///< The plate behind the number.

    Ref<TweenColor> tweenColor;  ///< Of the label that is seen.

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

    // Seconds.
    float startGeneralDuration = 0.5;
    float viewGeneralDuration = 0.5;  ///< Of the skeletons too.
    float endGeneralDuration = 0.5;
    float startNoFuelDuration = 0.1;
    float viewNoFuelDuration = 0.1;
    float endNoFuelDuration = 0.1;

    void StartFeedback(PositiveFeedbackType type, int comboNumber = 0);

    /// Without isAutoHide the words stay until StopFeedback.
    void StartCustomFeedback(PositiveFeedbackType type, const std::string& text, bool isAutoHide);
    void StopFeedback();
    bool IsFeedbackActive() const { return _isFeedbackActive; }

    void StartAnimationFeedback(PositiveFeedbackType type);

    /// The last one that was started.
    PositiveFeedbackType GetPositiveFeedbackType() const { return _positiveFeedbackType; }

    // What the banner says by itself, and the colours of its words as they come and go.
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
    CancelToken _hitDamageOff;  // Ends the words.
    CancelToken _disappearing;  // Of the skeleton.
};

}
