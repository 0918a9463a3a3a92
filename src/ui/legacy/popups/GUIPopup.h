#pragma once

#include "engine/core/Enum.h"
#include "legacy/toolkit/GUIControl.h"

namespace engine {
class CanvasGroup;
}

namespace GameFlow {

DECLARE_ENUM(PopupType)
class PopupShade;
class SimpleButton;

/// Base of all popups of the older interface. A new popup is a template with "base: GUIPopup" and a class
/// derived from this one. A hidden popup is only inactive, and can be shown again.
class GUIPopup : public GUIControl {
    FIELDS(GUIPopup, GUIControl, typePopup, touchBlocker, closeButton)

public:
    inline static Event<GUIPopup&> OnShow;             ///< A popup begins to appear.
    inline static Event<GUIPopup&> OnHideActivePopup;  ///< A popup has disappeared.
    Event<GUIPopup&> OnHide;                           ///< This popup begins to disappear.

    PopupType typePopup{};
    /// Keeps touches away from what is behind the popup. If null, the PopupShade of "Shade".
    Ref<PopupShade> touchBlocker;
    Ref<SimpleButton> closeButton;  ///< If null, the button "Panel/Close", if there is one.

    /// Popups also appear and disappear while the match is paused.
    GUIPopup() { isAnimatingIgnoreTimeScale = true; }

    bool HasCloseButton() const;
    void SetActiveCloseButton(bool isActive);  ///< Does nothing without a close button.

    // The popup moves with the tweens of "Shade" and "Panel", unless tweensData is set. Meanwhile the player
    // can't touch anything.
    using GUIControl::Hide;
    using GUIControl::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnDisable() override;
    void OnFrame() override;

protected:
    virtual void CloseButton_OnClick() { Hide(); }

private:
    void SetInput(bool isEnabled);
    void EndHide();

    Ref<CanvasGroup> _group;
    // If true, touches stay off until all listeners know that the popup has disappeared.
    bool _isEndingHide = false;
};

}
