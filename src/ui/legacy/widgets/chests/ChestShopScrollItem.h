#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)
class ChestAnimation;
class SimpleButton;
class TweenPosition;
class TweenScale;

/// Something on the counter of the older shop, with one button.
class ChestShopScrollItem : public Component {
    FIELDS(ChestShopScrollItem, Component, getButton, getButtonTextMesh, headerTextMesh, getButtonText,
           headerText, tweenScale, tweenPosition, openLayouter, openButtonTweenScale)

public:
    Ref<SimpleButton> getButton;
    Ref<Text> getButtonTextMesh;
    Ref<Text> headerTextMesh;

    // What stands there, unless a row has something of its own to say.
    std::string getButtonText;
    std::string headerText;

    Ref<TweenScale> tweenScale;
    Ref<TweenPosition> tweenPosition;

    // What is there while the player has a chest to open, and how its button pops up.
    Ref<SceneObject> openLayouter;
    Ref<TweenScale> openButtonTweenScale;

    void Hide();
    void MoveTo(const Vec3& endPosition);

    void OnCreate() override;
    void OnStart() override;

protected:
    void ShowOpenButton(bool isShown);

    virtual void GetButton_OnClick() {}

    /// The light on a chest that can be opened, or None.
    void SwitchIdleEffect(EffectType type, const ChestAnimation& chest);

private:
    Ref<SceneObject> _activeChestIdleEffect;
};

}
