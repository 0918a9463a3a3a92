#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <array>
#include <functional>

namespace GameFlow {

class IConsentPlatform;
struct ConsentError;

/// Asks new players whether they agree to our papers, and remembers it. Where the law wants it, somebody
/// else's form then asks about personal advertising.
class UserConsentManager : public SingletonComponent<UserConsentManager> {
    FIELDS(UserConsentManager, SingletonComponent<UserConsentManager>)

public:
    static constexpr std::array ManagerVersion = {4, 3, 1};
    static constexpr auto PlayerPrefsConsentKey = "cons";  ///< 1: yes, -1: not any more.
    static constexpr auto PlayerPrefsCmpWasKey = "cmpwas";

    /// Ends when there is nothing left to ask.
    Task<> HandleGdpr();

    bool HasUserConsent() const;
    void SetConsent();
    void RemoveGDPRConsent();

    /// Whether the settings offer the form about personal advertising.
    bool NeedShowCMPButton() const;

    /// Whether its makers are asked at all, and can be reached now.
    Task<bool> IsCMPEnabledAndHasInternet() const;

    /// Shows the papers again. That changes nothing.
    void ShowGdprFromSettings(std::function<void()> callback = {});

    /// The same in another language, like "de-DE".
    void ShowGdprWithoutConsentWithLanguage(const std::string& languageIso);

    /// The callback hears whether the form was shown. If there is none for this player, it hears nothing.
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
    bool HasForm() const;  ///< One that was filled in, or should be.
    static Task<bool> HasInternet();
    bool IsFine(const std::optional<ConsentError>& error);

    IConsentPlatform* _platform = nullptr;  // Null where there is nobody to ask.
    bool _cmpWas = false;                   // There was a form in an earlier run.
    bool _cmpHadError = false;
};

}
