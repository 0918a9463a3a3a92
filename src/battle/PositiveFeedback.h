#pragma once

#include "battle/PositiveFeedbackType.h"
#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

/// The banner over a match: praises good shots, and says when the fuel is gone. One follows another at once.
class PositiveFeedback : public Component {
    FIELDS(PositiveFeedback, Component, feedbackLabel, comboLabel, animations, generalBeginColor,
           generalEndColor, noFuelBeginColor, noFuelEndColor, startGeneralDuration, viewGeneralDuration,
           endGeneralDuration, startNoFuelDuration, viewNoFuelDuration, endNoFuelDuration, wayOut)

public:
    // What there is to show: words, how many pieces of a shot have hit, and animated banners.
    Ref<Text> feedbackLabel;
    Ref<Text> comboLabel;
    std::map<PositiveFeedbackType, Ref<SkeletonAnimation>> animations;

    // Words grow, stay, and fade on their way out.
    Color generalBeginColor;
    Color generalEndColor = {255, 255, 255, 0};
    Color noFuelBeginColor;
    Color noFuelEndColor = {255, 255, 255, 0};
    float startGeneralDuration = 0.5;
    float viewGeneralDuration = 0.5;  ///< Of animated banners too.
    float endGeneralDuration = 0.5;
    float startNoFuelDuration = 0.1;
    float viewNoFuelDuration = 0.1;
    float endNoFuelDuration = 0.1;
    Vec3 wayOut = {0, 200};

    void StartFeedback(PositiveFeedbackType type, int comboNumber = 0);

    /// Without isAutoHide the words stay until StopFeedback.
    void StartCustomFeedback(PositiveFeedbackType type, const std::string& text, bool isAutoHide);
    void StopFeedback();
    bool IsFeedbackActive() const { return _isFeedbackActive; }

    void StartAnimationFeedback(PositiveFeedbackType type);

    void OnCreate() override;

private:
    Task<> Show(bool isAutoHide);
    void HideAnimations() const;

    PositiveFeedbackType _feedbackType = PositiveFeedbackType::None;
    Ref<Text> _label;  // Shows the present words.
    bool _isFeedbackActive = false;
    CancelToken _showing;
};

}
