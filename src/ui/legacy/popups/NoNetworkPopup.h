#pragma once

#include "engine/core/Enum.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

DECLARE_ENUM(NoPopupType)

/// Tells why something did not happen. Unless told otherwise, there is no network.
class NoNetworkPopup : public GUIPopup {
    FIELDS(NoNetworkPopup, GUIPopup, header, context)

public:
    Ref<Text> header;
    Ref<Text> context;

    std::function<void()> Callback;  ///< Called once, when it closes.

    void UpdateLabels(NoPopupType type);

    void OnEnable() override;
    void OnDisable() override;
};

}
