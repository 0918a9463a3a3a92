#pragma once

#include "foundation/GameFlow.h"
#include "services/consent/IConsentWindow.h"

namespace GameFlow {

class SimpleButton;

/// The window in which new players agree to the terms of use and the privacy policy. Both open in the
/// browser, and the tank beside them nods.
class GDPRWindowController : public Component, public IConsentWindow {
    FIELDS(GDPRWindowController, Component, acceptButton, termsButton, privacyButton, reader)

public:
    Ref<SimpleButton> acceptButton;
    Ref<SimpleButton> termsButton;
    Ref<SimpleButton> privacyButton;
    Ref<SkeletonAnimation> reader;

    void Initialize(const std::string& termsLink, const std::string& privacyLink) override;

private:
    void Open(const std::string& link);
};

}
