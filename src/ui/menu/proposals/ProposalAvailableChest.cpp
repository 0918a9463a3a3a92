/*
 * Picks the dearest chest that the player has in stock each time the offer is enabled, and leads
 * to the shop when pressed.
 */
#include "ui/menu/proposals/ProposalAvailableChest.h"

#include "progress/ContentManager.h"

namespace GameFlow {

COMPONENT(ProposalAvailableChest)

void ProposalAvailableChest::OnEnable() {
    ProposalBase::OnEnable();
    const ChestInfo* best = nullptr;
    // With >= the later of two equal prices wins: of 10, 30 and 30 the last is taken.
    for (const ChestInfo& chest : ContentManager::Instance().allChestsInfo)
        if (chest.GetCountAvailable() > 0 && (!best || chest.gemPriceForOne >= best->gemPriceForOne))
            best = &chest;
    chestAnimation->GetOwner().SetActive(best);
    if (best)
        chestAnimation->SetSkeleton(best->GetSkeletonDataAsset());
}

void ProposalAvailableChest::OpenProposal() {
    OpenShop();
    ProposalBase::OpenProposal();
}

}
