#pragma once

#include "foundation/windows/NoPopupType.h"
#include "ui/menu/messages/TextPopup.h"

#include <functional>

namespace GameFlow {

/// Tells why something did not happen:
///
///     UniversalPopup& popup = UiManager::Instance().Get<UniversalPopup>();
///     popup.UpdateLabels(NoPopupType::NoNetwork);
///     popup.Show("internet_not_reachable");
class UniversalPopup : public TextPopup {
    FIELDS(UniversalPopup, TextPopup)

public:
    std::function<void()> callback;  ///< Called once, when it closes.

    void UpdateLabels(NoPopupType type);

    using TextPopup::Hide;
    using TextPopup::Show;
    void Show() override;
    void Hide() override;
};

}
