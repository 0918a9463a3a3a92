#pragma once

#include "engine/core/Event.h"

#include <functional>

namespace GameFlow {

struct UserConsentLanguage;
struct UserConsentSettings;

/// The window in which players agree to the terms and the privacy policy.
class IConsentWindow {
public:
    engine::Event<> OnAccepted;

    virtual ~IConsentWindow() = default;

    /// Sets the texts, and the addresses of the terms and the privacy policy.
    virtual void Initialize(const UserConsentLanguage& language, const UserConsentSettings& settings) = 0;

    /// Calls the handler when the player agrees.
    void AddOnClickListener(std::function<void()> handler) { OnAccepted.Add(this, std::move(handler)); }
};

}
