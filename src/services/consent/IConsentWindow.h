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

    virtual void Initialize(const UserConsentLanguage& language, const UserConsentSettings& settings) = 0;

    void AddOnClickListener(std::function<void()> handler) { OnAccepted.Add(this, std::move(handler)); }
};

}
