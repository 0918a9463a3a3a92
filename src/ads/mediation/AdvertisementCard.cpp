/*
 * Counts down on a label while the card is open, and on closing tells the listeners of OnClosed
 * whether the whole time has passed.
 */
#include "ads/mediation/AdvertisementCard.h"

#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"

#include <cmath>

namespace GameFlow {

COMPONENT(AdvertisementCard)

void AdvertisementCard::OnEnable() {
    closeButton->OnClickButton.Add(this, &AdvertisementCard::Close);
}

void AdvertisementCard::OnFrame() {
    _elapsed += Time::RealDelta();
    // Rounds up, so that the number reaches 0 only when the time is over: of 5 seconds, 0.2
    // elapsed shows 5, 4.2 shows 1, and 5.0 shows the finished text. Close uses the same limit for
    // the reward.
    const int left = int(std::ceil(float(seconds) - _elapsed));
    const std::string text =
        LocalizationManager::LocalizedStringOrSource(left > 0 ? waitingText : finishedText);
    label->SetText(left > 0 ? text + " " + std::to_string(left) : text);
}

void AdvertisementCard::Close() {
    GetOwner().Destroy();
    OnClosed(_elapsed >= float(seconds));
}

}
