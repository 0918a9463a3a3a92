/*
 * Fills the consent window with the texts of the given language and the logos from the settings,
 * and connects its buttons. The two links go through Open, while the accept button ends in
 * OnAccepted, as does the back key for players who have consented before.
 */
#include "ui/start/GDPRWindowController.h"

#include "engine/device/Device.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "services/consent/texts/UserConsentLanguage.h"
#include "services/consent/UserConsentManager.h"
#include "services/consent/UserConsentSettings.h"

namespace GameFlow {

COMPONENT(GDPRWindowController)

void GDPRWindowController::Initialize(const UserConsentLanguage& language,
                                      const UserConsentSettings& settings) {
    headerText->SetText(language.GetHeader());
    // Only one of the two labels is active at a time, and the description goes to that one.
    const bool isToLeft = language.GoesOverflow();
    gdprText->GetOwner().SetActive(!isToLeft);
    gdprTextToLeft->GetOwner().SetActive(isToLeft);
    (isToLeft ? gdprTextToLeft : gdprText)->SetText(language.GetDescription(settings.companyName));
    logoImage->SetDrawing(settings.companyLogo);
    sharkImage->GetOwner().SetActive(!settings.sharkLogo.empty());
    sharkImage->SetDrawing(settings.sharkLogo);
    termsText->SetText(language.GetTerms());
    privacyText->SetText(language.GetPrivacy());
    acceptText->SetText(language.GetAccept());
    // The handlers for both links hold settings by reference, so it has to stay alive for as long
    // as the buttons can be pressed.
    termsButton->onClick.Add(
        this, [this, &settings] { Open(settings.termsLink); });
    privacyButton->onClick.Add(
        this, [this, &settings] { Open(settings.privacyLink); });
    acceptButton->onClick.Add(this, [this] { OnAccepted(); });
}

// Only for players who have agreed before: closing the window is no agreement.
void GDPRWindowController::OnBack() {
    if (UserConsentManager::Instance().HasUserConsent())
        OnAccepted();
}

void GDPRWindowController::Open(const std::string& link) {
    reader->GetSkeleton().Play("nod");
    // Queued behind the nod, so the tank goes back to reading.
    reader->GetSkeleton().Queue("read", {.loop = true});
    Device::Get().OpenPage(link);
}

}
