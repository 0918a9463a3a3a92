/*
 * Answers questions about one tank by joining data from several places: text keys and the garage
 * template come from the name of its type, the price from a TankStoreItem on the same object,
 * level and cards from ProgressManager. The ownership checks build on each other: IsMaxLevel needs
 * IsOpenTank, which needs IsBought. Nothing is cached here, so a call asks the managers again.
 */
#include "progress/GUITank.h"

#include "battle/tanks/TankEffectsSettings.h"
#include "engine/Game.h"
#include "foundation/LocalizationManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"

namespace GameFlow {

COMPONENT(GUITank)

std::string GUITank::GetTankName() const {
    return "tank." + std::string(NameOf(type)) + ".name";
}

std::string GUITank::GetTankNameLocalization() const {
    return LocalizationManager::LocalizedStringOrSource(GetTankName());
}

std::string GUITank::GetTankDescriptionLocalization() const {
    return LocalizationManager::LocalizedStringOrSource("tank." + std::string(NameOf(type)) + ".description");
}

std::string GUITank::GetNameTankForAnalytics() const {
    return ContentManager::GetNameTankForAnalytics(type);
}

const SceneObject& GUITank::GetGarageTankTemplate() const {
    return Game::Get().templates.Get(std::string(NameOf(type)) + "Tank.InGarage");
}

void GUITank::CreateStaticEffects(Layer layer, int orderInLayer,
                                  std::vector<Ref<SceneObject>>* tankEffects) const {
    if (const auto* effects = GetOwner().Find<TankEffectsSettings>())
        effects->SpawnEffects(layer, orderInLayer, true, tankEffects);
}

const TankStoreItem* GUITank::GetTankStoreItem() const {
    return GetOwner().Find<TankStoreItem>();
}

int GUITank::GetPriceInCoins() const {
    const TankStoreItem* item = GetTankStoreItem();
    return item ? item->priceCoins : 0;
}

// A tank without a shop item has nothing to pay for, so it counts as bought.
bool GUITank::IsBought() const {
    const TankStoreItem* item = GetTankStoreItem();
    return !item || buyType == TankShopType::Premium || buyType == TankShopType::Special || item->IsBought();
}

// None and Unique are excluded first, because IsBought alone would accept such a tank if it has no
// shop item.
bool GUITank::IsOpenTank() const {
    return buyType != TankShopType::None && buyType != TankShopType::Unique && IsBought();
}

bool GUITank::IsMaxLevel() const {
    return IsOpenTank() && ProgressManager::Instance().GetTankLevel(type) >= GetMaxAvailableLevel();
}

// Passes the level without subtracting 1, unlike GUIWeapon, because a tank has as many levels as
// table rows. If 30 cards remain to be collected and the player holds 40, the result is -10.
int GUITank::GetEnoughCardsForRemainingUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return CountCards(enoughCardsForLevel, progress.GetTankLevel(type)) - progress.GetTankCardsCount(type);
}

}
