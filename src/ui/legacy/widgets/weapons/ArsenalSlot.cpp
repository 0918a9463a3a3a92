/*
 * Fills a page's cells with weapon cards. OnCreate counts the current tank's weapons, and
 * SetIsFirstSlot decides whether cells are reserved for them, so both must run before CardsCount,
 * InitCards and InitTank give the right result.
 */
#include "ui/legacy/widgets/weapons/ArsenalSlot.h"

#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/legacy/widgets/weapons/WeaponCard.h"

namespace GameFlow {

COMPONENT(ArsenalSlot)

void ArsenalSlot::OnCreate() {
    _tankCards = int(ContentManager::Instance()
                         .WeaponTypesForTankType(LevelManager::Instance().GetCurrentTankType())
                         .size());
}

void ArsenalSlot::SetIsFirstSlot(bool isFirst) {
    _isFirstSlot = isFirst;
    tankPanel->SetActive(isFirst);
}

int ArsenalSlot::CardsCount() const {
    // With 12 cells and 4 weapons of the tank, the first page has room for 8 others, and a later
    // page for 12.
    return int(slotCardCells.size()) - (_isFirstSlot ? _tankCards : 0);
}

void ArsenalSlot::InitCards(const std::vector<const GUIWeapon*>& currentTankWeapons,
                            const std::vector<const GUIWeapon*>& availableWeapons) {
    if (_isFirstSlot)
        for (std::size_t i = 0; i < currentTankWeapons.size(); ++i)
            PlaceCard(*currentTankWeapons[i], i);
    // The offset is the reserved count, not the size of currentTankWeapons, so it agrees with
    // CardsCount.
    const std::size_t first = _isFirstSlot ? std::size_t(_tankCards) : 0;
    for (std::size_t i = 0; i < availableWeapons.size(); ++i)
        PlaceCard(*availableWeapons[i], first + i);
}

void ArsenalSlot::PlaceCard(const GUIWeapon& weapon, std::size_t place) {
    // at() throws if there are more weapons than cells, so callers should split the list by
    // CardsCount.
    WeaponCard& card = Instantiate(*cardTemplate, *slotCardCells.at(place));
    card.Init(weapon);
    card.ChooseCard(false);
    _cards.emplace_back(card);
}

void ArsenalSlot::InitTank(const GUITank& tank) {
    if (!_isFirstSlot)
        return;
    tankIconSprite->SetDrawing(tank.GetTankSpriteName());
    tankNameLabel->SetText(tank.GetTankNameLocalization());
}

}
