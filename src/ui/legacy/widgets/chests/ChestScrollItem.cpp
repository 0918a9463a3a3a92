/*
 * Offers one kind of chest, sells it for gems and opens it. Init keeps the chest in _currentChest
 * and draws everything; buying and opening then call RefreshCountOfAvailableChests, which chooses
 * between the open button and the gem offers by the chest's state. The opening itself is left to
 * chestAnimation.
 */
#include "ui/legacy/widgets/chests/ChestScrollItem.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"
#include "progress/ChestsType.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"

namespace GameFlow {

COMPONENT(ChestScrollItem)

void ChestScrollItem::OnCreate() {
    ChestShopScrollItem::OnCreate();
    // The button names are crossed: buyOneByGemsButton sells the whole pack, and
    // buyManyByGemsButton a single chest. Init writes the prices in the same way, so change both
    // places together.
    buyOneByGemsButton->onClick.Add(
        this, [this] { Buy(*buyOneByGemsButton, _currentChest.gemPriceForMany, _currentChest.countInPack); });
    buyManyByGemsButton->onClick.Add(this,
                                     [this] { Buy(*buyManyByGemsButton, _currentChest.gemPriceForOne, 1); });
}

void ChestScrollItem::Init(const ChestInfo& chest) {
    _currentChest = chest;
    headerTextMesh->SetText(chest.GetName());
    buyOneByGemsBtnTextMesh->SetText(std::to_string(chest.gemPriceForMany));
    buyManyByGemsBtnTextMesh->SetText(std::to_string(chest.gemPriceForOne));
    // Both lists need at least two entries, because at() throws if the index is out of range.
    buyByGemsTextMesh.at(0)->SetText(OPEN_PREFIX + std::to_string(chest.countInPack));
    buyByGemsTextMesh.at(1)->SetText(PACK_WITH_ONE_TEXT);
    buyByGemsStaticTextMesh.at(0)->SetText("ui.screen.chestshop.item.chest.one");
    buyByGemsStaticTextMesh.at(1)->SetText("ui.screen.chestshop.item.chests.many");
    // Must follow the texts, so that the cells are sized for the new numbers.
    for (const auto& cell : resizableCells)
        cell->RefreshCellSize();
    chestAnimation->SetChestType(chest.type);
    // The skeleton has to be set before the count is refreshed, because that can start the jump
    // animation on it.
    chestAnimation->freeChestAnimation->SetSkeleton(chest.GetSkeletonDataAsset());
    RefreshCountOfAvailableChests();
    ShowWhetherItIsOfUse();
}

void ChestScrollItem::RefreshCountOfAvailableChests() {
    const int count = _currentChest.GetCountAvailable();
    openTextMesh->SetText(OPEN_PREFIX + std::to_string(count) + " " + ChestInfo::GetCountWord(count));
    const ChestScrollItemType state = _currentChest.GetChestAvailibility();
    buyForGemsLayouter->SetActive(state == ChestScrollItemType::ForGems);
    ShowOpenButton(state == ChestScrollItemType::AvailableToOpen);
    if (state == ChestScrollItemType::AvailableToOpen)
        chestAnimation->PlayChestAppearAnimation();
    const auto light = std::ranges::find(chestIdleEffects, _currentChest.type, &ChestVfx::chestType);
    // Passes None if no chest is left or the type has no entry in the list. The iterator is tested
    // before it is read.
    SwitchIdleEffect(count > 0 && light != chestIdleEffects.end() ? light->idleVfx : EffectType::None,
                     *chestAnimation);
}

// Only a Crystal chest can be of no use, and only if neither tanks nor weapons are left to
// upgrade. One of the two is enough to keep it useful.
bool ChestScrollItem::IsOfNoUse() const {
    RouletteManager& roulette = RouletteManager::Instance();
    return _currentChest.type == ChestsType::Crystal && roulette.IsNoTanksForUpgrade() &&
           roulette.IsNoWeaponsForUpgrade();
}

void ChestScrollItem::ShowWhetherItIsOfUse() {
    const bool isOfNoUse = IsOfNoUse();
    for (const auto& object : activateObjectWhenDisable)
        object->SetActive(isOfNoUse);
    for (const auto& object : deactivateObjectWhenDisable)
        object->SetActive(!isOfNoUse);
}

void ChestScrollItem::Buy(const SimpleButton& button, int price, int count) {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    ProgressManager& progress = ProgressManager::Instance();
    // A price equal to the gems is accepted and leaves 0. With fewer gems, the tap has no effect
    // but the vibration.
    if (progress.Gems < price)
        return;
    OnPlayGemEffect(0);
    SoundManager::Instance().PlayAudioWithKey("buyChestByGemsFirst");
    EffectManager::Instance().PlayEffectWith(EffectType::BuyGems, button.GetOwner(), {},
                                             TIME_TO_DESTROY_EFFECT);
    // Blocks this item until the timer below ends, so that a quick second tap can't buy again.
    GUIManager::InputDisable(*this);
    progress.AddGems(-price, "buy", "chests_shop", ChestInfo::AnalyticsName(_currentChest.type) + "_chest",
                     count);
    _currentChest.AddChests(count, "chests_shop", "shop");
    // Comes after the chests are added, because it reads the new count and may replace the gem
    // offers by the open button.
    RefreshCountOfAvailableChests();
    After(POPUP_SHOW_DELAY, [this] { GUIManager::InputEnable(*this); });
}

void ChestScrollItem::GetButton_OnClick() {
    // PlayChestAnimation doesn't check that the player owns a chest, so this must happen here.
    if (IsOfNoUse() || _currentChest.GetCountAvailable() == 0)
        return;
    chestAnimation->PlayChestAnimation();
    RefreshCountOfAvailableChests();
    ShowWhetherItIsOfUse();
}

}
