/*
 * Runs two privacy steps in turn: the game's own consent window, then the platform's consent form.
 * The player's answer and a mark that a form was available are kept in the Store, while
 * _cmpHadError lives only in memory. OnCreate has to run first, as it reads that mark. The
 * settings window can ask NeedShowCMPButton whether to offer the form and open it through
 * ShowCMPFromSettings. Errors of the form are logged and remembered instead of thrown.
 */
#include "services/consent/UserConsentManager.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "engine/device/Store.h"
#include "foundation/DateTime.h"
#include "foundation/extensions/StringExtension.h"
#include "services/consent/IConsentWindow.h"
#include "services/consent/NetworkStatusProvider.h"
#include "services/consent/texts/UserConsentLocalization.h"
#include "services/consent/UserConsentSettings.h"
#include "services/platform/IConsentPlatform.h"

namespace GameFlow {

COMPONENT(UserConsentManager)

namespace {

void Tell(const std::string& message) {
    Log::Info("[Belmar User Consent Manager] " + message);
}

}

void UserConsentManager::OnCreate() {
    SingletonComponent::OnCreate();
    Tell("CMP flow is enabled in settings.");
    // Checked before IsCMPEnabled, which reads these settings.
    if (!UserConsentSettings::DoesInstanceExist())
        throw std::runtime_error(
            "[Belmar User Consent Manager] Can't find User Consent Settings under Resources folder!");
    // Deletes the mark before it is read into _cmpWas, so once the flow is off, an earlier run
    // can't keep the settings button visible.
    if (!IsCMPEnabled())
        Store::Get().Delete(PlayerPrefsCmpWasKey);
    _cmpWas = Store::Get().Has(PlayerPrefsCmpWasKey);
    Tell(StringExtension::Format("{0}.{1} version initialized!\nGDPR answer was received: {2}.",
                                 {std::to_string(ManagerVersion[0]), std::to_string(ManagerVersion[1]),
                                  Store::Get().Has(PlayerPrefsConsentKey) ? "True" : "False"}));
    if (_platform)
        _platform->RaiseCallbacksOnMainThread(
            UserConsentSettings::Instance().raiseAdmobCallbacksOnMainThread);
}

Task<> UserConsentManager::HandleGdpr() {
    co_await SimpleGdprFlow();
    co_await CMP();
}

Task<> UserConsentManager::SimpleGdprFlow() {
    // Only 0 brings up the window. SetConsent stores 1 and RemoveGDPRConsent stores -1, so neither
    // leads to the question here.
    if (Store::Get().GetInt(PlayerPrefsConsentKey) == 0) {
        // Shared, because the click handler and the awaited condition each keep a copy.
        const auto isAnswered = std::make_shared<bool>(false);
        ShowGdprScreen([this, isAnswered] {
            // Comes before the flag, so the consent is already stored when the wait ends.
            SetConsent();
            *isAnswered = true;
        });
        const std::function<bool()> hasAnswered = [isAnswered] { return *isAnswered; };
        co_await Until(hasAnswered);
    }
}

// A click closes the window and then runs the callback, which may be empty. Nothing is stored
// here: saving the consent is up to the callback, as in SimpleGdprFlow.
void UserConsentManager::ShowGdprScreen(std::function<void()> onAccepted) {
    const UserConsentSettings& settings = UserConsentSettings::Instance();
    SceneObject& popup = Instantiate(*settings.popupTemplate, GetScene().GetRoot());
    IConsentWindow& window = popup.Get<IConsentWindow>();
    window.Initialize(UserConsentLocalization::Instance().GetLocalization(), settings);
    window.AddOnClickListener([popup = Ref(&popup), onAccepted = std::move(onAccepted)] {
        popup->Destroy();
        if (onAccepted)
            onAccepted();
    });
}

bool UserConsentManager::HasUserConsent() const {
    return Store::Get().GetInt(PlayerPrefsConsentKey) > 0;
}

void UserConsentManager::SetConsent() {
    Store::Get().SetInt(PlayerPrefsConsentKey, 1);
    Store::Get().Save();
}

void UserConsentManager::RemoveGDPRConsent() {
    Store::Get().SetInt(PlayerPrefsConsentKey, -1);
    Store::Get().Save();
}

bool UserConsentManager::IsCMPEnabled() const {
    const UserConsentSettings& settings = UserConsentSettings::Instance();
    if (settings.IgnoreCmpDate())
        Tell("Settings: CMP date is ignored!");
    // The platform is tested first, so a true result also means that _platform may be used. The
    // date is compared at each call, so the flow can become enabled while the game runs.
    return _platform && settings.isCmpEnabled &&
           (settings.IgnoreCmpDate() ||
            DateTime::Now() >= DateTime(settings.cmpYear, settings.cmpMonth, settings.cmpDay));
}

// Also true for new players, whose status is Unknown.
bool UserConsentManager::CMPStatusIsRequired() const {
    const ConsentStatus status = _platform->GetStatus();
    Tell("CMP consent status = " + std::string(NameOf(status)));
    return status == ConsentStatus::Required || status == ConsentStatus::Unknown;
}

// Unknown counts as no form here, although CMPStatusIsRequired accepts it.
bool UserConsentManager::HasForm() const {
    const ConsentStatus status = _platform->GetStatus();
    return status == ConsentStatus::Required || status == ConsentStatus::Obtained;
}

// If an error keeps the form away, the settings window offers it from the next start on.
Task<> UserConsentManager::CMP() {
    if (!NeedShowCmp())
        co_return;
    const bool hasInternet = co_await HasInternet();
    if (!hasInternet)
        co_return;
    co_await UpdateAndShowForm();
    // Tested after an error too: if the form fails while the status is Required, the mark is still
    // stored.
    if (!HasForm())
        co_return;
    Store::Get().SetInt(PlayerPrefsCmpWasKey, 1);
    Store::Get().Save();
}

Task<> UserConsentManager::UpdateAndShowForm() {
    // Cleared for each attempt, so that an old error doesn't go on hiding the settings button.
    _cmpHadError = false;
    const IConsentPlatform::Error updateError = co_await _platform->UpdateInformation(false);
    // A failed update ends the attempt before a form is requested.
    if (!IsFine(updateError))
        co_return;
    const IConsentPlatform::Error formError = co_await _platform->ShowFormIfRequired();
    // Called for its side effects, the log entry and _cmpHadError.
    IsFine(formError);
}

bool UserConsentManager::IsFine(const std::optional<ConsentError>& error) {
    if (!error)
        return true;
    _cmpHadError = true;
    Log::Error("[Belmar User Consent Manager] CMP flow error! Code " + std::to_string(error->code) +
               ". Message: " + error->message);
    return false;
}

Task<bool> UserConsentManager::HasInternet() {
    const InternetConnectionStatus status = co_await NetworkStatusProvider::CheckConnection();
    co_return status == InternetConnectionStatus::Connected;
}

Task<bool> UserConsentManager::IsCMPEnabledAndHasInternet() const {
    if (!IsCMPEnabled())
        co_return false;
    co_return co_await HasInternet();
}

// If the form failed with the status Required, _cmpHadError hides the button for now. The next
// OnCreate finds the stored mark, if the flow is still enabled, and _cmpWas then shows the button
// whatever the error flag says.
bool UserConsentManager::NeedShowCMPButton() const {
    return _cmpWas || (IsCMPEnabled() && !_cmpHadError && HasForm());
}

void UserConsentManager::ShowGdprFromSettings(std::function<void()> callback) {
    ShowGdprScreen(std::move(callback));
}

void UserConsentManager::ShowGdprWithoutConsentWithLanguage(const std::string& languageIso) {
    UserConsentLocalization::Instance().SetLanguage(languageIso);
    ShowGdprScreen({});
}

void UserConsentManager::ShowCMPFromSettings(std::function<void(bool)> callback) {
    if (IsCMPEnabled())
        ShowPrivacyOptions(std::move(callback));
}

// The callback gets true if the form came back without an error, and false without internet or
// after an error. It isn't called when the status is NotRequired. It is taken by value, because
// the coroutine needs it after its waits.
Task<> UserConsentManager::ShowPrivacyOptions(std::function<void(bool)> callback) {
    bool isShown = co_await HasInternet();
    if (isShown) {
        if (_platform->GetStatus() == ConsentStatus::NotRequired) {
            Tell("Settings: CMP does not required!");
            co_return;
        }
        const IConsentPlatform::Error error = co_await _platform->ShowPrivacyOptionsForm();
        isShown = IsFine(error);
    }
    if (callback)
        callback(isShown);
}

}
