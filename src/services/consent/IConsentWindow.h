#pragma once

#include "engine/core/Event.h"

#include <string>

namespace GameFlow {

/// Shows players what they agree to.
class IConsentWindow {
public:
    engine::Event<> OnAccepted;

    virtual ~IConsentWindow() = default;

    /// The pages on which our papers stand.
    virtual void Initialize(const std::string& termsLink, const std::string& privacyLink) = 0;
};

}
