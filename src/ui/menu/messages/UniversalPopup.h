#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/messages/TextPopup.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(AdActionResultType)
DECLARE_ENUM(NoPopupType)

/// A message that tells the player why something did not happen:
///
///     UniversalPopup::Tell(NoPopupType::NoNetwork, "internet_not_reachable");
class UniversalPopup : public TextPopup {
    FIELDS(UniversalPopup, TextPopup)

public:
    std::function<void()> callback;  ///< Called once, when the player closes the message.

    static void Tell(NoPopupType type, const std::string& showReason, std::function<void()> callback = {});

    /// Tells the player why a video has brought no reward.
    static void TellWhyNoReward(AdActionResultType result, const std::string& showReason,
                                std::function<void()> callback = {});

    void UpdateLabels(NoPopupType type);

    using TextPopup::Hide;
    using TextPopup::Show;
    void Show() override;
    void Hide() override;
};

}
