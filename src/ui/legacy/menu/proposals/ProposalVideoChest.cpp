/*
 * Plays a video and gives a free chest once the video counts as watched. A press while no chest is
 * available only plays a sound.
 */
#include "ui/legacy/menu/proposals/ProposalVideoChest.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/audio/SoundManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"

namespace GameFlow {

COMPONENT(ProposalVideoChest)

void ProposalVideoChest::OpenProposal() {
    if (!ProposalManager::Instance().IsVideoChestAvailable()) {
        SoundManager::Instance().PlayAudioWithKey("noMoneyClick");
        return;
    }
    if (SoundManager::Instance().IsMusicEnabled())
        SoundManager::Instance().PlayAudioWithKey("boxTap");
    // The result arrives later, when ProposalPanel may already have replaced this offer. The
    // callback therefore gives the chest without needing this object, and checks the reference
    // before it calls the base class.
    CustomAdvertisingManager::Instance().ShowVideo(
        CustomAdPlacementType::ProposalChest,
        [proposal = Ref<ProposalVideoChest>(this)](AdActionResultType result) {
            // Any other result gives no chest and leaves IsNeedShowVideoChest as it was.
            if (result != AdActionResultType::Watched)
                return;
            ProgressManager::Instance().IsNeedShowVideoChest = false;
            RouletteManager::Instance().OpenNewChest(RouletteChestType::Free, true);
            if (proposal)
                proposal->AnimatedProposal::OpenProposal();
        });
}

void ProposalVideoChest::ReloadProposal() {
    isAvailableForClick = ProposalManager::Instance().IsVideoChestAvailable();
    AnimatedProposal::ReloadProposal();
}

}
