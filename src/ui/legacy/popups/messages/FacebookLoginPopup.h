#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Offers to log in with a social network. The button does nothing.
class FacebookLoginPopup : public GUIPopup {
    FIELDS(FacebookLoginPopup, GUIPopup, loginButton)

public:
    Ref<SimpleButton> loginButton;
};

}
