#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The base of the popups that help a player who has too little.
class CurrencyPopupBase : public Popup {
    FIELDS(CurrencyPopupBase, Popup)

public:
    using Popup::Show;

    /// Remembers where it was opened from; empty means the counters of the menu.
    void Show(const std::string& sourceOpen) override;

protected:
    std::string _sourceOpen;
};

}
