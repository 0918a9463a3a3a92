/*
 * Chooses a chest from allChestsInfo each time the offer is enabled, and takes the player to the
 * shop when it is pressed. The shop opens before the base class sends its event.
 */
#include "ui/legacy/menu/proposals/ProposalAvailableChest.h"

#include "progress/ContentManager.h"

namespace GameFlow {

COMPONENT(ProposalAvailableChest)

void ProposalAvailableChest::OnEnable() {
    ProposalBase::OnEnable();
    const std::vector<ChestInfo>& chests = ContentManager::Instance().allChestsInfo;
    const ChestInfo* best = &chests.front();
    for (const ChestInfo& chest : chests)
        if (chest.GetCountAvailable() > 0 && chest.gemPriceForOne >= best->gemPriceForOne)
            best = &chest;
    // The first chest is taken as a start without a look at its count, so the count is tested
    // before anything is shown.
    const bool isOwned = best->GetCountAvailable() > 0;
    chestAnimation->GetOwner().SetActive(isOwned);
    if (isOwned)
        chestAnimation->SetSkeleton(best->GetSkeletonDataAsset());
}

void ProposalAvailableChest::OpenProposal() {
    OpenShop();
    ProposalBase::OpenProposal();
}

}
