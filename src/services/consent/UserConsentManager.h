#pragma once

#include <functional>

namespace GameFlow {

/// Asks the player what others may know. The game talks to nobody who would have to ask, so it has no such
/// windows, and answers at once.
class UserConsentManager {
public:
    static UserConsentManager& Instance();

    /// Whether the settings offer the form about advertisers.
    bool NeedShowCMPButton() const { return false; }
    void ShowCMPFromSettings(const std::function<void()>& callback = {}) const;

    /// Terms and privacy.
    bool HasGdprWindow() const { return false; }
    void ShowGdprFromSettings(const std::function<void()>& callback = {}) const;
};

}
