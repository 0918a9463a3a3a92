#pragma once

#include "engine/ui/Leavable.h"
#include "foundation/GameFlow.h"
#include "services/consent/IConsentWindow.h"

namespace GameFlow {

class SimpleButton;

/// The window in which new players agree to the terms of use and the privacy policy. Both documents open in
/// the browser, and a tank that reads in this window then nods.
class GDPRWindowController : public Component, public IConsentWindow, public engine::Leavable {
    FIELDS(GDPRWindowController, Component, headerText, gdprText, gdprTextToLeft, termsText, privacyText,
           acceptText, acceptButton, termsButton, privacyButton, logoImage, sharkImage, reader)

public:
    Ref<Text> headerText;
    Ref<Text> gdprText;
    Ref<Text> gdprTextToLeft;  ///< Replaces gdprText in languages that are written from right to left.
    Ref<Text> termsText;
    Ref<Text> privacyText;
    Ref<Text> acceptText;
    Ref<SimpleButton> acceptButton;
    Ref<SimpleButton> termsButton;
    Ref<SimpleButton> privacyButton;
    Ref<Sprite> logoImage;
    Ref<Sprite> sharkImage;  ///< Logo of a second company. Hidden if there is none.
    Ref<SkeletonAnimation> reader;

    void Initialize(const UserConsentLanguage& language, const UserConsentSettings& settings) override;
    void OnBack() override;

private:
    void Open(const std::string& link);
};

}
