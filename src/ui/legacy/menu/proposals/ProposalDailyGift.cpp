/*
 * Shows the daily reward window, plays a sound and then lets AnimatedProposal do its part. Without
 * an available gift, a press does none of this.
 */
#include "ui/legacy/menu/proposals/ProposalDailyGift.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/gifts/DailyRewardWindow.h"

namespace GameFlow {

COMPONENT(ProposalDailyGift)

void ProposalDailyGift::OpenProposal() {
    if (!ProposalManager::Instance().IsGiftAvailable())
        return;
    UiManager::Instance().Get<DailyRewardWindow>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
    AnimatedProposal::OpenProposal();
}

}
