#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)
class ChestAnimation;
class SimpleButton;
class TweenPosition;
class TweenScale;

/// An item in the older shop, with one button.
class ChestShopScrollItem : public Component {
    FIELDS(ChestShopScrollItem, Component, getButton, getButtonTextMesh, headerTextMesh, getButtonText,
           headerText, tweenScale, tweenPosition, openLayouter, openButtonTweenScale)

public:
    Ref<SimpleButton> getButton;
    Ref<Text> getButtonTextMesh;
    Ref<Text> headerTextMesh;

    // The texts of the button and the headline. Derived classes may replace them.
    std::string getButtonText;
    std::string headerText;

    Ref<TweenScale> tweenScale;
    Ref<TweenPosition> tweenPosition;

    Ref<SceneObject> openLayouter;  ///< The object that is visible while the player has a chest to open.
    /// The tween that plays when openLayouter becomes visible. May be null.
    Ref<TweenScale> openButtonTweenScale;

    void Hide();
    void MoveTo(const Vec3& endPosition);

    void OnCreate() override;
    void OnStart() override;

protected:
    void ShowOpenButton(bool isShown);

    virtual void GetButton_OnClick() {}

    /// Plays an effect on a chest that can be opened. With None, ends the effect.
    void SwitchIdleEffect(EffectType type, const ChestAnimation& chest);

private:
    Ref<SceneObject> _activeChestIdleEffect;
};

}
