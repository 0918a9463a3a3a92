/*
 * Opens the daily reward window when the offer is pressed, with the box sound after it. A press
 * while no Halloween gift is available does nothing, not even a sound.
 */
#include "ui/menu/proposals/ProposalDailyGiftHalloween.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"
#include "progress/gifts/GiftManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/gifts/DailyRewardWindow.h"

namespace GameFlow {

COMPONENT(ProposalDailyGiftHalloween)

void ProposalDailyGiftHalloween::OpenProposal() {
    if (!GiftManager::Instance().IsHalloweenGiftAvailable())
        return;
    UiManager::Instance().Get<DailyRewardWindow>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
}

}
