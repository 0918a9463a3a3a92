#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The coins and gems of the player, at the same place on every screen of the menu.
class CurrenciesPopup : public Popup {
    FIELDS(CurrenciesPopup, Popup)
};

}
