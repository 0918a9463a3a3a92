#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

struct ErrorResponseMessage;

/// This player has another account already: which one shall stay?
class SwitchLinkPopup : public GUIPopup {
    FIELDS(SwitchLinkPopup, GUIPopup, mainLabel, switchButton, linkButton, switchButtonLabel, linkButtonLabel)

public:
    Ref<Text> mainLabel;
    Ref<SimpleButton> switchButton;
    Ref<SimpleButton> linkButton;  ///< Only for players without a social network.
    Ref<Text> switchButtonLabel;
    Ref<Text> linkButtonLabel;

    bool IsMergeState() const { return _isMergeState; }
    void SetMergeState(bool isMerge);

    void OnEnable() override;
    void OnDisable() override;

private:
    void SwitchState();
    void HTTPRequestManager_OnResponseError(const ErrorResponseMessage& error);

    bool _isMergeState = false;
};

}
