#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The base class of popups that tell a player with too little of a currency how to get more.
class CurrencyPopupBase : public Popup {
    FIELDS(CurrencyPopupBase, Popup)

public:
    using Popup::Show;

    /// sourceOpen names the place where the player has opened the popup. Empty for the counter in the menu.
    void Show(const std::string& sourceOpen) override;

protected:
    std::string _sourceOpen;  ///< Never read.
};

}
