/*
 * Opens a gold chest that is either prepaid or bought for coins on the spot. Both ways end in
 * OpenChest, which adds the chest to the stock of RouletteManager before the animation of the base
 * class starts.
 */
#include "ui/legacy/menu/proposals/ProposalChestOfCoins.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/ShopItem.h"
#include "progress/ShopManager.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"

namespace GameFlow {

COMPONENT(ProposalChestOfCoins)

void ProposalChestOfCoins::OnCreate() {
    GetOwner().SetActive(false);
    AnimationProposalBase::OnCreate();
}

void ProposalChestOfCoins::OpenProposal() {
    const ShopItem* item = ShopManager::GetShopItem(shopItemID);
    // A press while a chest is opening is ignored, so it neither uses up a second prepaid chest
    // nor buys another.
    if (!item || IsOpening())
        return;
    GetOwner().SetActive(true);
    ProgressManager& progress = ProgressManager::Instance();
    // Prepaid chests go first: a count of 2 becomes 1, and no coins are asked for.
    if (const int count = progress.GetNumberOfGoldChestsPurchased(); count > 0) {
        progress.SetNumberOfGoldChestsPurchased(count - 1);
        return OpenChest();
    }
    item->BuyForCoins([this](bool isBought) {
        if (isBought)
            return OpenChest();
        SoundManager::Instance().PlayAudioWithKey("noMoneyClick");
        UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
    });
}

void ProposalChestOfCoins::OpenChest() {
    RouletteManager::AddToStock(RouletteChestType::Gold);
    if (SoundManager::Instance().IsMusicEnabled())
        SoundManager::Instance().PlayAudioWithKey("boxTap");
    AnimationProposalBase::OpenProposal();
}

}
