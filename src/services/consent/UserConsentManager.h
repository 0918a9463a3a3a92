#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <array>
#include <functional>

namespace GameFlow {

class IConsentPlatform;
struct ConsentError;

/// Asks new players to agree to the terms and the privacy policy, and remembers the answer. Where the law
/// requires it, the form of another company (IConsentPlatform) then asks about personalized advertising.
class UserConsentManager : public SingletonComponent<UserConsentManager> {
    FIELDS(UserConsentManager, SingletonComponent<UserConsentManager>)

public:
    static constexpr std::array ManagerVersion = {4, 3, 1};
    /// The saved answer to the terms. 1: agreed, -1: withdrawn.
    static constexpr auto PlayerPrefsConsentKey = "cons";
    /// Saved if the form applies to the player.
    static constexpr auto PlayerPrefsCmpWasKey = "cmpwas";

    /// Asks the player for the answers that are still missing. The task ends after the last answer.
    Task<> HandleGdpr();

    bool HasUserConsent() const;
    void SetConsent();
    void RemoveGDPRConsent();

    /// Whether the settings window offers the form.
    bool NeedShowCMPButton() const;

    /// Whether the form is switched on and the internet can be reached now.
    Task<bool> IsCMPEnabledAndHasInternet() const;

    /// These show the terms again, and leave the saved answer as it is. A language like "de-DE" stays chosen.
    void ShowGdprFromSettings(std::function<void()> callback = {});
    void ShowGdprWithoutConsentWithLanguage(const std::string& languageIso);

    /// Shows the form again. Calls back with whether it was shown, or never if it is off or not needed.
    void ShowCMPFromSettings(std::function<void(bool)> callback = {});

    void OnCreate() override;

private:
    void Construct(IConsentPlatform* platform) { _platform = platform; }
    Task<> SimpleGdprFlow();
    void ShowGdprScreen(std::function<void()> onAccepted);
    Task<> CMP();
    Task<> UpdateAndShowForm();
    Task<> ShowPrivacyOptions(std::function<void(bool)> callback);
    bool IsCMPEnabled() const;
    bool CMPStatusIsRequired() const;
    bool NeedShowCmp() const { return IsCMPEnabled() && CMPStatusIsRequired(); }
    /// Whether the player has filled in the form, or has to.
    bool HasForm() const;
    static Task<bool> HasInternet();
    bool IsFine(const std::optional<ConsentError>& error);

    // May be null.
    IConsentPlatform* _platform = nullptr;
    // Whether the form applied to the player in an earlier run of the game.
    bool _cmpWas = false;
    bool _cmpHadError = false;
};

}
