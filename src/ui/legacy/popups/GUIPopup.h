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

/// The base of all popups of the older interface. A new one is a template with "base: GUIPopup" and a class
/// derived from this one. It stays when it is hidden, switched off, and can be shown again.
class GUIPopup : public GUIControl {
    FIELDS(GUIPopup, GUIControl, typePopup, touchBlocker, closeButton)

public:
    inline static Event<GUIPopup&> OnShow;             ///< Any of them begins to show.
    inline static Event<GUIPopup&> OnHideActivePopup;  ///< Any of them is hidden.
    Event<GUIPopup&> OnHide;                           ///< This one begins to hide.

    PopupType typePopup{};
    Ref<PopupShade> touchBlocker;   ///< Keeps touches away from what is behind. Unless set, "Shade".
    Ref<SimpleButton> closeButton;  ///< Unless set, "Panel/Close", if there is one.

    /// Popups also come and go while the match stands still.
    GUIPopup() { isAnimatingIgnoreTimeScale = true; }

    bool HasCloseButton() const;
    void SetActiveCloseButton(bool isActive);  ///< If there is one.

    // It moves with the tweens of "Shade" and "Panel", unless it has a list of its own, and takes no touches
    // meanwhile.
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
    bool _isEndingHide = false;  // Touches come back only when everybody knows that it is gone.
};

}
