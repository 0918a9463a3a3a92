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

/// The look of the buttons of a ButtonType.
struct ButtonRefs {
    FIELDS(ButtonRefs, void, type, sprite, textColor)

    ButtonType type = ButtonType::Green;
    std::string sprite;  ///< The name of a look of engine::Button, such as "green".
    engine::Color textColor;
};

/// How an animation of a certain type moves: by an easing or by a curve.
struct AnimationTypeCurvePair {
    FIELDS(AnimationTypeCurvePair, void, type, animationEase, curve, useCurve)

    GUI::Canvas::AnimationType type = GUI::Canvas::AnimationType::Linear;
    engine::Easing animationEase = engine::Linear;
    engine::Curve curve;
    bool useCurve = false;
};

/// The texts that tell the player why something didn't happen, as keys of translated texts.
struct PopupLocalization {
    FIELDS(PopupLocalization, void, type, headerKey, mainTextKey)

    NoPopupType type = NoPopupType::NoNetwork;
    std::string headerKey;
    std::string mainTextKey;
};

/// What all windows share: looks of buttons, colours of texts, movements of animations, and messages.
class UiSettings : public AssetSingleton<UiSettings> {
    FIELDS(UiSettings, void, _buttonsRefs, _onTextColor, _offTextColor, _animationsCurves, _popupLocalization)

public:
    // Return an empty record, whose type is 0, if there are no settings for the type. Log a warning if
    // another type than 0 was wanted.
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

// Only UiSettings.cpp compiles the type information of UiSettings: this shortens builds.
extern template const engine::Type& engine::Type::Of<GameFlow::UiSettings>();
