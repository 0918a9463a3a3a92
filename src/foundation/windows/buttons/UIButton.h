/*
 * Keeps two versions of one button, each with its own Button, Text and Sprite. The text and icon
 * accessors go straight to those parts and store nothing here, so a getter returns what the part
 * holds now. They don't check the reference first, so the template has to fill a part before code
 * uses its accessors.
 */
#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/buttons/UIButtonState.h"

namespace GameFlow {

/// A button with an active version, and a disabled one that shows why it is disabled. Both can be clicked.
class UIButton : public Component {
    FIELDS(UIButton, Component, _activeStateButton, _disabledStateButton, _activeStateText,
           _disabledStateText, _activeStateIcon, _disabledStateIcon, _lockStateObject, _notificationObject)

public:
    // A click on the disabled version has an event of its own, so a listener that wants every
    // click needs both.
    Event<> OnActiveClick;
    Event<> OnDisabledClick;

    // Returns a reference, so copy the string to keep it beyond the next change of the text.
    const std::string& GetActiveStateText() const { return _activeStateText->GetText(); }
    void SetActiveStateText(const std::string& text) { _activeStateText->SetText(text); }
    const std::string& GetDisabledStateText() const { return _disabledStateText->GetText(); }
    void SetDisabledStateText(const std::string& text) { _disabledStateText->SetText(text); }
    const std::string& GetActiveStateIcon() const { return _activeStateIcon->GetDrawingName(); }
    void SetActiveStateIcon(const std::string& drawing) { _activeStateIcon->SetDrawing(drawing); }
    const std::string& GetDisabledStateIcon() const { return _disabledStateIcon->GetDrawingName(); }
    void SetDisabledStateIcon(const std::string& drawing) { _disabledStateIcon->SetDrawing(drawing); }

    void SetEnabled(bool isActive);  ///< Shows the active version or the disabled one.
    void SetInteractable(bool isInteractable);
    void SetButtonNotificationState(UIButtonState state);

    void OnCreate() override;

private:
    Ref<Button> _activeStateButton;
    Ref<Button> _disabledStateButton;
    Ref<Text> _activeStateText;
    Ref<Text> _disabledStateText;
    Ref<Sprite> _activeStateIcon;
    Ref<Sprite> _disabledStateIcon;
    Ref<SceneObject> _lockStateObject;
    Ref<SceneObject> _notificationObject;
};

}
