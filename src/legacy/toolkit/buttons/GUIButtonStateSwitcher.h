#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class GUIButton;

/// Gives a button another drawing while it is pressed, moves what lies on it, and lets it blink as long as
/// nobody presses it. The newer Button does all but the last by itself.
class GUIButtonStateSwitcher : public Component, public ILayoutCellHandler {
    FIELDS(GUIButtonStateSwitcher, Component, buttonSprite, _normalSpriteName, pressedSpriteName,
           blinkSpriteName, blinkSpeed, contentRoot, pressedOffset, initialLocalPosition)

public:
    NAMED_MEMBER_ENUM(ButtonState, int, Released = 0, Pressed = 1)

    Ref<Sprite> buttonSprite;
    DrawingName pressedSpriteName;
    DrawingName blinkSpriteName;  ///< Or none.
    float blinkSpeed = 0.5f;      ///< Seconds until it looks like the other one.
    Ref<Rectangle> contentRoot;   ///< What lies on the button.
    float pressedOffset = 0;      ///< How far that moves. A drawing with borders gets so much higher besides.
    Vec2 initialLocalPosition;    ///< Where such a drawing is when nobody presses it.

    ButtonState GetCurrentState() const { return _currentState; }
    const DrawingName& GetNormalSpriteName() const { return _normalSpriteName; }
    void SetNormalSpriteName(const DrawingName& name);

    void RepositionForCell(const LayoutCellInfo& cell) override;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    void Show(const DrawingName& name);
    bool IsSliced() const;
    void UIItem_OnDown();
    void UIItem_OnRelease();
    void ReturnContent();

    DrawingName _normalSpriteName;
    ButtonState _currentState = ButtonState::Released;
    Vec2 _initialDimensions;
    float _initialY = 0;
    float _currentBlinkTime = 0;
    bool _isBlinking = false;
};

}
