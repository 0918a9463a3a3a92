/*
 * Guides the player through the choice of tanks and starts the match after the last one. The path
 * supplies the steps, the scroll view reports the tank in the middle, and the info zone reports
 * clicks on its buttons. ShowTank keeps _current up to date, and Choose, GiveBack and BuyTank act
 * on that tank. BeginStep brings the question, marks and buttons in line with the path, so it has
 * to follow every change of step.
 */
#include "ui/legacy/menu/TankSelectionPanel.h"

#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/StoryManager.h"
#include "ui/legacy/menu/ScrollRectWrapper.h"
#include "ui/legacy/menu/SelectTankScrollItem.h"
#include "ui/legacy/menu/TankInfoZone.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/tanks/BuyTankForCoins.h"
#include "ui/menu/VXWrapper.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankSelectionPanel)

void TankSelectionPanel::OnCreate() {
    RightPanelState::OnCreate();
    if (levelType == LevelType::OneVsOneLevel)
        _path = std::make_unique<VsFriendSelectionPath>();
    else if (levelType == LevelType::LevelTournament)
        _path = std::make_unique<TournamentSelectionPath>();
    else
        _path = std::make_unique<BasicSelectionPath>();
    scroll->OnChangeIndexTank.Add(this, &TankSelectionPanel::ShowTank);
    infoZone->SelectTankClicked.Add(this, &TankSelectionPanel::Choose);
    infoZone->BuyTankClicked.Add(this, &TankSelectionPanel::BuyTank);
}

void TankSelectionPanel::Show() {
    RightPanelState::Show();
    if (_items.empty())
        MakeItems();
    // Has to happen before BeginStep, because the marks set there depend on the lock.
    for (const auto& tank : _items)
        tank->LockSelection(false, TankSelectionType::Simple);
    VXWrapper::ClearSelections();
    _path->Begin();
    BeginStep();
    const auto selected = std::ranges::find(_items, VXWrapper::GetSelectedTank().type,
                                            [](const auto& tank) { return tank->GetTank().type; });
    // A selected tank that isn't in the list, such as a unique one, leads to the first item.
    scroll->InstantScrollToId(selected == _items.end() ? 0 : int(selected - _items.begin()));
}

void TankSelectionPanel::MakeItems() {
    std::vector<IScrollItem*> items;
    for (const auto& tank : ContentManager::Instance().allTanks) {
        if (tank->buyType == TankShopType::Unique)
            continue;
        SelectTankScrollItem& copy = Instantiate(*item, *itemsParent);
        copy.SetTank(*tank);
        // Both lists are filled in the same order, so an index from the scroll view also fits
        // _items. It may differ from the index in allTanks, as unique tanks are left out.
        _items.emplace_back(copy);
        items.push_back(&copy);
    }
    scroll->Init(std::move(items));
}

void TankSelectionPanel::BeginStep() {
    const TankSelectionType type = _path->GetSelectionType();
    question->SetText(LocalizationManager::LocalizedStringOrSource(_path->GetSelectionLabel()));
    for (const auto& tank : _items)
        tank->SetSelectionType(type);
    infoZone->SetViewMode(type);
    infoZone->UpdateTankInfo(_items.at(_current)->GetTank());
}

// Shows a tank of the list, counted from 1, in the garage, and selects it if the player has it.
void TankSelectionPanel::ShowTank(int number) {
    // With no item in view, the last tank shown stays the current one.
    if (number == 0)
        return;
    _current = number - 1;
    const GUITank& tank = _items.at(_current)->GetTank();
    if (tank.IsOpenTank())
        VXWrapper::SetSelectedTank(tank.type);
    if (tank.IsOpenTank() && levelType == LevelType::StoryLevel)
        VXWrapper::SetStoryModeTank(tank.type);
    infoZone->UpdateTankInfo(tank);
    LevelManager::Instance().GetGarageBackground()->Get<GarageBackground>().ChangeSelectedTank(tank.type);
}

void TankSelectionPanel::Choose(bool canChoose) {
    const TankSelectionType type = _path->GetSelectionType();
    SelectTankScrollItem& tank = *_items.at(_current);
    if (!canChoose && type == TankSelectionType::TournamentSecond)
        return GiveBack();
    const bool isResting = levelType == LevelType::LevelTournament &&
                           ContentManager::Instance().IsUsedInTournamentTank(tank.GetTank().type);
    if (!canChoose || isResting)
        return;
    // Uses the type of the step being finished, and comes before BeginStep so that the next step
    // already marks this tank as taken.
    tank.LockSelection(true, type);
    // A path of two steps returns true after the first choice and false after the second, which
    // starts the match.
    if (_path->NextStep())
        BeginStep();
    else
        StartMatch();
}

void TankSelectionPanel::GiveBack() {
    _items.at(_current)->LockSelection(false, TankSelectionType::TournamentFirst);
    // LockSelection(false) only resets the flag of the item, so the stored choice is cleared
    // separately.
    VXWrapper::ClearSelections();
    _path->PreviousStep();
    BeginStep();
}

void TankSelectionPanel::BuyTank() {
    const GUITank& tank = _items.at(_current)->GetTank();
    BuyTankForCoins(tank.type, [this] {
        // Refresh lets the items draw their icons again. It raises no event while the same item
        // stays in the middle, so ShowTank is called directly, with a number from 1.
        scroll->Refresh();
        ShowTank(_current + 1);
    });
}

void TankSelectionPanel::StartMatch() {
    if (levelType == LevelType::StoryLevel)
        StoryManager::Instance().PlayGame();
    else
        VXWrapper::StartGame(levelType);
}

}
