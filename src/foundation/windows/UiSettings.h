#pragma once

#include "engine/animation/Curve.h"
#include "engine/animation/Easing.h"
#include "engine/core/Color.h"
#include "foundation/AssetSingleton.h"
#include "foundation/windows/animations/AnimationType.h"
#include "foundation/windows/ButtonType.h"
#include "foundation/windows/NoPopupType.h"

#include <string>
#include <vector>

namespace GameFlow {

/// How a button of one type looks.
struct ButtonRefs {
    FIELDS(ButtonRefs, void, type, sprite, textColor)

    ButtonType type = ButtonType::Green;
    std::string sprite;  ///< The look of an engine::Button, like "green".
    engine::Color textColor;
};

/// How animations of one type get from start to end: by an easing, or by a curve drawn by hand.
struct AnimationTypeCurvePair {
    FIELDS(AnimationTypeCurvePair, void, type, animationEase, curve, useCurve)

    GUI::Canvas::AnimationType type = GUI::Canvas::AnimationType::Linear;
    engine::Easing animationEase = engine::Linear;
    engine::Curve curve;
    bool useCurve = false;
};

/// What the player reads when something did not happen: keys of texts.
struct PopupLocalization {
    FIELDS(PopupLocalization, void, type, headerKey, mainTextKey)

    NoPopupType type = NoPopupType::NoNetwork;
    std::string headerKey;
    std::string mainTextKey;
};

/// What all of the interface has in common.
class UiSettings : public AssetSingleton<UiSettings> {
    FIELDS(UiSettings, void, _buttonsRefs, _onTextColor, _offTextColor, _animationsCurves, _popupLocalization)

public:
    // An entry that is missing gives a warning and an empty record.
    const ButtonRefs& GetButtonRefsByType(ButtonType type) const;
    const AnimationTypeCurvePair& GetAnimationCurveByType(GUI::Canvas::AnimationType type) const;
    const PopupLocalization& GetPopupLocalizationByType(NoPopupType type) const;

    const engine::Color& OnTextColor() const { return _onTextColor; }
    const engine::Color& OffTextColor() const { return _offTextColor; }

private:
    std::vector<ButtonRefs> _buttonsRefs;
    engine::Color _onTextColor;
    engine::Color _offTextColor;
    std::vector<AnimationTypeCurvePair> _animationsCurves;
    std::vector<PopupLocalization> _popupLocalization;
};

}

// Compiled once, in UiSettings.cpp.
extern template const engine::Type& engine::Type::Of<GameFlow::UiSettings>();
