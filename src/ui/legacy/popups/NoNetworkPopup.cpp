/*
 * Shows a header and a text for a given reason, and calls Callback when the popup is disabled.
 */
#include "ui/legacy/popups/NoNetworkPopup.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/NoPopupType.h"

#include <utility>

namespace GameFlow {

COMPONENT(NoNetworkPopup)

void NoNetworkPopup::OnEnable() {
    // Enabling resets the reason, so UpdateLabels must be called afterwards to show another one.
    UpdateLabels(NoPopupType::NoNetwork);
}

void NoNetworkPopup::OnDisable() {
    GUIPopup::OnDisable();
    // Callback is emptied before the call, so it can't run twice, and it may set a new one for the
    // next time.
    if (const auto callback = std::exchange(Callback, {}))
        callback();
}

void NoNetworkPopup::UpdateLabels(NoPopupType type) {
    const std::string key = "ui.popup." + StringExtension::ToLower(NameOf(type));
    header->SetText(key + ".header.text");
    context->SetText(key + ".text");
}

}
