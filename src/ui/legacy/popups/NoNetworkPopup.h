#pragma once

#include "engine/core/Enum.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

DECLARE_ENUM(NoPopupType)

/// Tells the player why something didn't happen. Without UpdateLabels, the reason is a missing network.
class NoNetworkPopup : public GUIPopup {
    FIELDS(NoNetworkPopup, GUIPopup, header, context)

public:
    Ref<Text> header;
    Ref<Text> context;

    std::function<void()> Callback;  ///< A function that is called once, when the popup closes.

    void UpdateLabels(NoPopupType type);

    void OnEnable() override;
    void OnDisable() override;
};

}
