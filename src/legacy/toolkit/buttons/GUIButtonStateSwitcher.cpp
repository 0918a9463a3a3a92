/*
 * Switches the drawing of a button between normal, pressed and blinking, and shifts its content
 * during a press. The events of the GUIButton on the same object drive the press, while OnFrame
 * drives the blinking. _currentState makes sure that a shift is applied once and undone once,
 * using the position and size remembered at the press.
 */
#include "legacy/toolkit/buttons/GUIButtonStateSwitcher.h"

#include "engine/render/Art.h"
#include "engine/ui/Rectangle.h"
#include "foundation/Retina.h"
#include "legacy/toolkit/GUIButton.h"

#include <cmath>

namespace GameFlow {

COMPONENT(GUIButtonStateSwitcher)

void GUIButtonStateSwitcher::OnCreate() {
    pressedOffset *= Retina::GetMultiplier();
}

void GUIButtonStateSwitcher::OnEnable() {
    auto& item = GetOwner().Get<GUIButton>();
    Listen(item.onDown, &GUIButtonStateSwitcher::UIItem_OnDown);
    Listen(item.onRelease, &GUIButtonStateSwitcher::UIItem_OnRelease);
    Show(_normalSpriteName);
    if (contentRoot)
        _initialY = contentRoot->GetOffset().y;
}

void GUIButtonStateSwitcher::OnDisable() {
    // Without this, a button disabled during a press would keep its content shifted. The drawing
    // is reset in OnEnable.
    ReturnContent();
}

void GUIButtonStateSwitcher::SetNormalSpriteName(const DrawingName& name) {
    _normalSpriteName = name;
    Show(name);
}

void GUIButtonStateSwitcher::Show(const DrawingName& name) {
    buttonSprite->SetDrawing(name);
    _isBlinking = name != _normalSpriteName;
}

bool GUIButtonStateSwitcher::IsSliced() const {
    return Art::Get().GetDrawing(_normalSpriteName).borders != Edges{};
}

void GUIButtonStateSwitcher::UIItem_OnDown() {
    Show(pressedSpriteName);
    // A second press without a release must not store the shifted position as the initial one.
    if (std::exchange(_currentState, ButtonState::Pressed) == ButtonState::Pressed)
        return;
    const bool isSliced = IsSliced();
    // With a pressedOffset of 10 and borders, the drawing grows by 10 and its offset by 5, while
    // the content moves 5 + 2 = 7.
    const float half = std::floor(pressedOffset * 0.5f);
    if (contentRoot) {
        _initialY = contentRoot->GetOffset().y;
        contentRoot->SetOffset(
            {contentRoot->GetOffset().x,
             _initialY + (isSliced ? half + std::floor(pressedOffset * 0.25f) : pressedOffset)});
    }
    Rectangle* const slab = buttonSprite->GetOwner().Find<Rectangle>();
    if (!isSliced || !slab)
        return;
    _initialDimensions = slab->GetSize();
    slab->SetSize(_initialDimensions + Vec2{0, pressedOffset});
    slab->SetOffset(slab->GetOffset() + Vec2{0, half});
}

void GUIButtonStateSwitcher::UIItem_OnRelease() {
    Show(_normalSpriteName);
    ReturnContent();
}

void GUIButtonStateSwitcher::ReturnContent() {
    if (std::exchange(_currentState, ButtonState::Released) == ButtonState::Released)
        return;
    if (contentRoot)
        contentRoot->SetOffset({contentRoot->GetOffset().x, _initialY});
    Rectangle* const slab = buttonSprite ? buttonSprite->GetOwner().Find<Rectangle>() : nullptr;
    if (!slab || !IsSliced())
        return;
    slab->SetSize(_initialDimensions);
    // The offset isn't remembered at the press, so initialLocalPosition has to match the resting
    // place of a drawing with borders.
    slab->SetOffset(initialLocalPosition);
}

void GUIButtonStateSwitcher::OnFrame() {
    // The time stays at blinkSpeed during a press, so the first change can follow in the next
    // frame after the release.
    _currentBlinkTime = std::min(_currentBlinkTime + Time::Delta(), blinkSpeed);
    if (_currentBlinkTime < blinkSpeed || _currentState == ButtonState::Pressed || blinkSpriteName.empty())
        return;
    Show(_isBlinking ? _normalSpriteName : blinkSpriteName);
    _currentBlinkTime = 0;
}

// Remembers the size that the button has while it isn't pressed.
void GUIButtonStateSwitcher::RepositionForCell(const LayoutCellInfo&) {
    // A layout during a press sees the taller drawing: 60 with a pressedOffset of 10 is remembered
    // as 50, which the release then restores.
    if (const Rectangle* slab = buttonSprite->GetOwner().Find<Rectangle>())
        _initialDimensions = slab->GetSize() -
                             Vec2{0, _currentState == ButtonState::Pressed && IsSliced() ? pressedOffset : 0};
}

}
