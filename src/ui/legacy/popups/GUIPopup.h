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

/// Base of all popups of the older interface. A new one is a template with "base: GUIPopup" and a derived
/// class. Hidden popups can be shown again.
class GUIPopup : public GUIControl {
    FIELDS(GUIPopup, GUIControl, typePopup, touchBlocker, closeButton)

public:
    inline static Event<GUIPopup&> OnShow;             ///< Raised when any popup begins to appear.
    inline static Event<GUIPopup&> OnHideActivePopup;  ///< Raised when any popup has disappeared.
    Event<GUIPopup&> OnHide;                           ///< Raised when this popup begins to disappear.

    PopupType typePopup{};
    // If null: the PopupShade of "Shade", and the button "Panel/Close" if there is one.
    Ref<PopupShade> touchBlocker;
    Ref<SimpleButton> closeButton;

    /// Lets the popup appear and disappear even while the match is paused.
    GUIPopup() { isAnimatingIgnoreTimeScale = true; }

    bool HasCloseButton() const;
    void SetActiveCloseButton(bool isActive);

    // Use the tweens in tweensData, or else those of "Shade" and "Panel". Touches are off meanwhile.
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
