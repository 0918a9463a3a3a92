#include "ui/start/GDPRWindowController.h"

#include "engine/device/Device.h"
#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(GDPRWindowController)

void GDPRWindowController::Initialize(const std::string& termsLink, const std::string& privacyLink) {
    termsButton->onClick.Add(
        this, [this, termsLink] { Open(termsLink); });
    privacyButton->onClick.Add(
        this, [this, privacyLink] { Open(privacyLink); });
    acceptButton->onClick.Add(this, [this] { OnAccepted(); });
}

void GDPRWindowController::Open(const std::string& link) {
    reader->GetSkeleton().Play("nod");
    reader->GetSkeleton().Queue("read", {.loop = true});
    Device::Get().OpenPage(link);
}

}
