#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The base class of popups that tell a player with too little of a currency how to get more.
class CurrencyPopupBase : public Popup {
    FIELDS(CurrencyPopupBase, Popup)

public:
    using Popup::Show;

    /// Opens the popup, and remembers where it was opened. An empty text stands for a counter of the menu.
    /// The counters report the opening to analytics, so the popup doesn't.
    void Show(const std::string& sourceOpen) override;

protected:
    std::string _sourceOpen;
};

}
