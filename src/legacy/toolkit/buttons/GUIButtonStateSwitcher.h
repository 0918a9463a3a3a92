#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class GUIButton;

/// Gives a button another drawing while it is pressed, moves the icon and text on it, and lets it blink while
/// nobody presses it. The newer Button does all of this except blinking.
class GUIButtonStateSwitcher : public Component, public ILayoutCellHandler {
    FIELDS(GUIButtonStateSwitcher, Component, buttonSprite, _normalSpriteName, pressedSpriteName,
           blinkSpriteName, blinkSpeed, contentRoot, pressedOffset, initialLocalPosition)

public:
    NAMED_MEMBER_ENUM(ButtonState, int, Released = 0, Pressed = 1)

    Ref<Sprite> buttonSprite;
    DrawingName pressedSpriteName;
    /// The second drawing while the button blinks. If empty, the button doesn't blink.
    DrawingName blinkSpriteName;
    float blinkSpeed = 0.5f;     ///< While the button blinks: seconds between two changes of its drawing.
    Ref<Rectangle> contentRoot;  ///< The object with the icon and text on the button.
    /// Units by which contentRoot moves up in a press. A drawing with borders becomes this much taller, and
    /// then contentRoot moves only three quarters as far.
    float pressedOffset = 0;
    Vec2 initialLocalPosition;  ///< Offset of a drawing with borders while nobody presses the button.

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
