#pragma once

#include "engine/core/Event.h"

#include <functional>

namespace GameFlow {

struct UserConsentLanguage;
struct UserConsentSettings;

/// Shows players what they agree to.
class IConsentWindow {
public:
    engine::Event<> OnAccepted;

    virtual ~IConsentWindow() = default;

    /// In which language, and the pages on which our papers stand.
    virtual void Initialize(const UserConsentLanguage& language, const UserConsentSettings& settings) = 0;

    /// Calls the handler when the player agrees.
    void AddOnClickListener(std::function<void()> handler) { OnAccepted.Add(this, std::move(handler)); }
};

}
