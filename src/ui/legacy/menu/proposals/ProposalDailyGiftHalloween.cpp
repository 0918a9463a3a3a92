/*
 * Shows an animated gift box with an optional effect, and opens the daily reward window while
 * GiftManager has a Halloween gift. After a reload, the object counts as a normal daily gift.
 */
#include "ui/legacy/menu/proposals/ProposalDailyGiftHalloween.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/windows/UiManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProposalTypes.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/gifts/DailyRewardWindow.h"

namespace GameFlow {

COMPONENT(ProposalDailyGiftHalloween)

void ProposalDailyGiftHalloween::OnStart() {
    gift->GetSkeleton().Play("idle");
    // "idle" plays first, and "idle2" then repeats until something else is played.
    gift->GetSkeleton().Queue("idle2", {.loop = true});
    if (boxEffectType != EffectType::None)
        EffectManager::Instance().PlayEffectWith(boxEffectType, *effectRoot);
}

// Turns this offer into a normal daily gift, so that ProposalPanel replaces it if there is another offer.
void ProposalDailyGiftHalloween::ReloadProposal() {
    ProposalBase::ReloadProposal();
    // ProposalPanel compares this field with the type it gets from ProposalManager: it keeps this
    // object for DailyGift and destroys it for another type.
    type = ProposalType::DailyGift;
}

void ProposalDailyGiftHalloween::OpenProposal() {
    if (!GiftManager::Instance().IsHalloweenGiftAvailable())
        return;
    UiManager::Instance().Get<DailyRewardWindow>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
}

}
