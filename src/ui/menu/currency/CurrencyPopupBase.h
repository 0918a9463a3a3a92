#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The base of the popups that help a player who has too little.
class CurrencyPopupBase : public Popup {
    FIELDS(CurrencyPopupBase, Popup)

public:
    using Popup::Show;

    /// Remembers where the popup was opened from; empty means from a counter of the menu. The counters report
    /// that to analytics themselves, so the popup does not.
    void Show(const std::string& sourceOpen) override;

protected:
    std::string _sourceOpen;
};

}
