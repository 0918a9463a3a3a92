/*
 * Sells one type of chest for gems, singly or in a pack, and opens the chests that the player
 * owns. Init() copies the chest data, and the two refresh methods derive the panels, counts and
 * button looks from it. A click goes through Buy(), which checks the gems and plays the effects,
 * and then through BuyChest(), which pays and adds the chests. A change of gems updates just the
 * button looks.
 */
#include "ui/shop/ShopChestScrollItem.h"

#include "battle/EffectManager.h"
#include "engine/ui/Button.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/currency/CurrenciesPopup.h"
#include "ui/menu/currency/HardCurrencyCounter.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShopChestScrollItem)

namespace {

// The colour of the frame shows how rare the chest is.
const char* GetBackground(ChestsType type) {
    return type == ChestsType::Crystal ? "card-yellow"
           : type == ChestsType::Gold  ? "card-purple"
                                       : "card-blue";
}

}

void ShopChestScrollItem::OnCreate() {
    ShopScrollItem::OnCreate();
    // Each handler reads _currentChest at the click, so the prices follow the latest Init()
    // although the handlers are added once.
    buyOneByGemsButton->onClick.Add(
        this, [this] { Buy(_currentChest.gemPriceForOne, 1, *buyManyByGemsButton); });
    buyManyByGemsButton->onClick.Add(
        this, [this] { Buy(_currentChest.gemPriceForMany, _currentChest.countInPack, *buyOneByGemsButton); });
    ProgressManager::GemsUpdate.Add(this, [this](bool) { RefreshPrices(); });
}

void ShopChestScrollItem::Init(const ChestInfo& chest) {
    EnsureCreated();
    _currentChest = chest;
    background->SetDrawing(GetBackground(chest.type));
    headerLabel->SetText(chest.GetName());
    chestIcon->SetSkeleton(chest.GetSkeletonDataAsset());
    buyOneByGemsButton->SetText(LocalizationManager::FormatAmount(chest.gemPriceForOne));
    buyManyByGemsButton->SetText(LocalizationManager::FormatAmount(chest.gemPriceForMany));
    buyMultiplyText->SetText("x" + std::to_string(chest.countInPack));
    RefreshCountOfAvailableChests();
    RefreshPrices();
}

// The lock comes first, then owned chests, then the sale. A locked chest shows lockPanel even if
// the player owns some. A chest that is neither locked, owned nor marketable shows none of the
// three panels.
void ShopChestScrollItem::RefreshCountOfAvailableChests() {
    const int count = _currentChest.GetCountAvailable();
    openTextMesh->SetText("x" + std::to_string(count));
    openChestTextMesh->SetText(ChestInfo::GetCountWord(count));
    const bool isLocked = IsLocked();
    const bool isOwned = _currentChest.GetChestAvailibility() == ChestScrollItemType::AvailableToOpen;
    lockPanel->SetActive(isLocked);
    openPanel->SetActive(!isLocked && isOwned);
    buyPanel->SetActive(!isLocked && !isOwned && _currentChest.marketable);
    RefreshIdleEffect(count > 0);
}

void ShopChestScrollItem::RefreshIdleEffect(bool isShown) {
    // The reference doubles as the record of whether an effect exists. Repeated refreshes with the
    // same state therefore neither stack effects nor restart one.
    if (isShown == bool(_activeChestIdleEffect))
        return;
    if (!isShown)
        return _activeChestIdleEffect->Destroy();
    const auto effect = std::ranges::find(chestIdleEffects, _currentChest.type, &ChestVfx::type);
    // A chest type without an entry in chestIdleEffects simply gets no effect.
    if (effect != chestIdleEffects.end())
        _activeChestIdleEffect = Instantiate(*effect->vfxPrefab, *effectParent);
}

// Crystal chests contain only cards, so they are locked if nothing is left to upgrade.
bool ShopChestScrollItem::IsLocked() const {
    // Both checks must hold: one tank or weapon left to upgrade keeps crystal chests open.
    RouletteManager& roulette = RouletteManager::Instance();
    return _currentChest.type == ChestsType::Crystal && roulette.IsNoTanksForUpgrade() &&
           roulette.IsNoWeaponsForUpgrade();
}

// Locked chests don't count, even if the player owns some, so GetButton_OnClick() won't open them.
bool ShopChestScrollItem::HasChest() const {
    return _currentChest.GetCountAvailable() > 0 && !IsLocked();
}

bool ShopChestScrollItem::IsEnoughGemsToByOne() const {
    return ProgressManager::Instance().Gems >= _currentChest.gemPriceForOne;
}

bool ShopChestScrollItem::IsEnoughGemsToByMany() const {
    return ProgressManager::Instance().Gems >= _currentChest.gemPriceForMany;
}

void ShopChestScrollItem::RefreshPrices() {
    // Each button is judged by its own price. With 100 gems and prices of 80 and 700, the single
    // chest looks affordable and the pack looks expensive.
    const auto getLook = [this](bool isEnough) { return isEnough ? affordableLook : expensiveLook; };
    buyOneByGemsButton->GetOwner().Get<Button>().SetLook(getLook(IsEnoughGemsToByOne()));
    buyManyByGemsButton->GetOwner().Get<Button>().SetLook(getLook(IsEnoughGemsToByMany()));
}

// If the player has too few gems, the counter of gems shakes instead.
void ShopChestScrollItem::Buy(int price, int count, const ButtonWithText& otherButton) {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    // A price equal to the player's gems passes. The test comes before the effects, so a refused
    // purchase plays neither the sound nor the gem effect.
    if (ProgressManager::Instance().Gems < price) {
        // The counters may not have been created yet. Then the purchase is refused without a
        // shake.
        if (const CurrenciesPopup* counters = UiManager::Instance().IsWidgetCreated<CurrenciesPopup>())
            counters->GetOwner().GetInChildren<HardCurrencyCounter>().Shake();
        return;
    }
    EventsDispatcher::Instance().CallPlayGemEffectEvent(0);
    SoundManager::Instance().PlayAudioWithKey("buyChestByGemsFirst");
    PlayBuyEffect(otherButton);
    BuyChest(price, count);
}

// Callers pass the button that was not pressed, because no finger covers it.
void ShopChestScrollItem::PlayBuyEffect(const ButtonWithText& button) {
    // An effect that is over goes back to its pool, and may be playing somewhere else by now. Then it has
    // another parent, and must not be destroyed.
    if (_activeBuyChestEffect && _activeBuyChestEffect->GetParent() == &buyEffectParent->GetOwner())
        _activeBuyChestEffect->Destroy();
    // The inverse matrix turns the button's world position into this item's own space. Without
    // rotation or scale, an item at (100, 50) and a button at (130, 20) give an offset of (30,
    // -30).
    buyEffectParent->SetOffset(GetTransform().GetWorldMatrix().GetInverse() *
                               button.GetTransform().GetWorldPosition().GetFlat());
    _activeBuyChestEffect =
        EffectManager::Instance().PlayEffectWith(EffectType::BuyGems, buyEffectParent->GetOwner(), {}, 0.5);
}

// Pays the gems and adds the chests in the same frame. If the game ends suddenly, both or neither are saved.
void ShopChestScrollItem::BuyChest(int price, int count) {
    // Guards against paying twice on quick clicks. The flag stays set for delayBetweenPurchases,
    // which is 0.5 seconds by default, and a call in that time changes neither gems nor chests.
    if (_purchaseInProgress)
        return;
    _purchaseInProgress = true;
    // AddGems() takes a change, so a price of 80 is passed as -80.
    ProgressManager::Instance().AddGems(-price, AnalyticsKeys::BUY, AnalyticsKeys::CHESTS_SHOP,
                                        ChestInfo::AnalyticsName(_currentChest.type) + "_chest", count);
    _currentChest.AddChests(count, AnalyticsKeys::CHESTS_SHOP, "shop");
    // Must follow AddChests(), so that the labels, panels and idle effect are based on the new
    // count.
    RefreshCountOfAvailableChests();
    // The idle animation is queued, so it starts after the appearance instead of replacing it.
    chestIcon->GetSkeleton().Play("appear");
    chestIcon->GetSkeleton().Queue("idle", {.loop = true});
    Run(After(delayBetweenPurchases, [this] { _purchaseInProgress = false; }));
}

void ShopChestScrollItem::GetButton_OnClick() {
    if (HasChest())
        RouletteManager::Instance().OpenChest(
            RouletteManager::GetRouletteTypeFromChestType(_currentChest.type), true);
}

}
