/*
 * Shows a gold chest in one of two forms: a button if the player has enough coins or a chest
 * already paid, otherwise a progress bar of the coins. InitializeGoldchest chooses the form from
 * the current numbers, and runs on enabling, on coin updates and after a click. OnCreate makes the
 * animated chest that the later handlers rely on. ShowProposal swaps it with the still picture
 * when an opening begins and ends.
 */
#include "ui/legacy/widgets/result/GoldchestPanel.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ProgressManager.h"
#include "progress/ShopItem.h"
#include "progress/ShopManager.h"
#include "ui/legacy/menu/proposals/AnimationProposalBase.h"

namespace GameFlow {

COMPONENT(GoldchestPanel)

namespace {

const ShopItem& GetItem() {
    // The result is dereferenced at once, so the shop must contain an item with this id.
    return *ShopManager::GetShopItem("gold.chest");
}

std::string Localize(const char* end) {
    // The argument completes the key: "ready" looks up
    // "ui.screen.result.goldchest.header.text.ready".
    return LocalizationManager::LocalizedStringOrSource("ui.screen.result.goldchest.header.text." +
                                                        std::string(end));
}

}

bool GoldchestPanel::IsAvailableGoldChest() {
    // Paid chests count without any coins: with 0 coins and 2 chests the panel still offers the
    // button.
    return ProgressManager::Instance().IsEnoughCoinsForGoldChest() || CurrentChestCount() > 0;
}

int GoldchestPanel::CurrentChestCount() {
    return ProgressManager::Instance().GetNumberOfGoldChestsPurchased();
}

void GoldchestPanel::OnCreate() {
    goldchestButton->onClick.Add(this, &GoldchestPanel::GoldchestButton_OnClick);
    InitializeProposalChestOfCoins();
}

void GoldchestPanel::OnEnable() {
    Listen(
        ProgressManager::CoinsUpdate, [this](bool) { InitializeGoldchest(); });
    Listen(
        AnimationProposalBase::OnChestOpened, [this] { ShowProposal(true); });
    Listen(AnimationProposalBase::ChestOpeningFinished, [this] { ShowProposal(false); });
    // The coins may have changed before the listeners above were added, so the panel can't wait
    // for the next update.
    InitializeGoldchest();
}

void GoldchestPanel::InitializeProposalChestOfCoins() {
    _currentChestOfCoins = Instantiate(*proposalTemplate, *goldchestProposalRootLayouter);
    // The template is typed as the base class, and the state to return to is set just for
    // proposals of the animated kind.
    if (auto* chest = dynamic_cast<AnimationProposalBase*>(_currentChestOfCoins.Get()))
        chest->returnGameState = GameState::Result;
    ShowProposal(false);
}

void GoldchestPanel::InitializeGoldchest() {
    const bool isAvailable = IsAvailableGoldChest();
    goldchestSprite->isGrey = !isAvailable;
    goldchestHeaderText->color = isAvailable ? goldchestUnlockedHeaderColor : goldchestLockedHeaderColor;
    // The button and the progress bar exclude each other, so one of them is visible in either
    // form.
    goldchestButton->GetOwner().SetActive(isAvailable);
    goldchestProgressBarCell->SetActive(!isAvailable);
    if (isAvailable)
        ShowAvailable();
    else
        ShowLocked();
}

void GoldchestPanel::ShowAvailable() {
    const int count = CurrentChestCount();
    goldchestHeaderText->SetText(Localize("ammo") + "\n" + Localize("ready"));
    // Paid chests go before buying. With 2 of them, the button has the text for a free chest, the
    // coin is hidden and the counter reads "x2". With none, the price and the coin are shown.
    goldchestButtonText->SetText(count > 0 ? "ui.screen.result.open.button.text.freechest"
                                           : GetItem().GetPriceCoinsString());
    goldchestButtonSpriteCell->SetActive(count == 0);
    goldchestCounterCell->SetActive(count > 0);
    goldchestCounterText->SetText("x" + std::to_string(count));
    // This method runs again at each coin update while the chest is available. Without the check,
    // every run would add another effect.
    if (!_fxChest)
        _fxChest = EffectManager::Instance().CreateEffect(*goldchestIdleEffectsTemplates,
                                                          goldchestSprite->GetOwner());
}

void GoldchestPanel::ShowLocked() {
    if (_fxChest)
        _fxChest->Destroy();
    const int coins = ProgressManager::Instance().Coins;
    goldchestCounterCell->SetActive(false);
    // Both values are converted before the division, since whole numbers would give 0 for any
    // amount below the price. 150 coins of 600 fill a quarter. The price must not be 0.
    goldchestProgressBar->SetFillAmount(float(coins) / float(GetItem().priceCoins));
    UpdateLockedHeaderGoldchest(std::to_string(coins));
}

void GoldchestPanel::UpdateLockedHeaderGoldchest(const std::string& coins) const {
    goldchestHeaderText->SetText(Localize("ammo") + "\n" + coins + " / " + GetItem().GetPriceCoinsString());
}

void GoldchestPanel::ShowProposal(bool isOpening) const {
    _currentChestOfCoins->GetOwner().SetActive(isOpening);
    goldchestSprite->GetOwner().SetActive(!isOpening);
}

void GoldchestPanel::GoldchestButton_OnClick() {
    // ShowProposal(false) has left the animated chest inactive, so it is switched on before it is
    // told to open.
    _currentChestOfCoins->GetOwner().SetActive(true);
    _currentChestOfCoins->OpenProposal();
    // Opening can change the coins or the number of paid chests, so the form and texts are chosen
    // anew.
    InitializeGoldchest();
    SoundManager::Instance().PlayAudioWithKey("coinCounter");
}

}
