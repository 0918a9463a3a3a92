#pragma once

#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

/// Shows the address of a page that this device cannot open, so that the player can look at it elsewhere.
class AddressPopup : public TextPopup {
    FIELDS(AddressPopup, TextPopup)

public:
    static void ShowAddress(const std::string& address);
};

}
