#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// Shows the player's coins and gems, at the same place in all windows of the menu.
class CurrenciesPopup : public Popup {
    FIELDS(CurrenciesPopup, Popup)

public:
    void OnCreate() override;
};

}
