#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Offers to log in with a social network. No network knows the game so far, so its button waits.
class FacebookLoginPopup : public GUIPopup {
    FIELDS(FacebookLoginPopup, GUIPopup, loginButton)

public:
    Ref<SimpleButton> loginButton;

    void OnCreate() override;
};

}
