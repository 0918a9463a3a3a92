#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

struct ErrorResponseMessage;

/// Asks which account to keep, if the player already has another one. The buttons do nothing.
class SwitchLinkPopup : public GUIPopup {
    FIELDS(SwitchLinkPopup, GUIPopup, mainLabel, switchButton, linkButton, switchButtonLabel, linkButtonLabel)

public:
    Ref<Text> mainLabel;
    Ref<SimpleButton> switchButton;
    /// The button for keeping the current account. Hidden if the player has logged in with a social network.
    Ref<SimpleButton> linkButton;
    Ref<Text> switchButtonLabel;
    Ref<Text> linkButtonLabel;

    bool IsMergeState() const { return _isMergeState; }
    void SetMergeState(bool isMerge);

    void OnEnable() override;

private:
    void SwitchState();
    void HTTPRequestManager_OnResponseError(const ErrorResponseMessage& error);

    bool _isMergeState = false;
};

}
