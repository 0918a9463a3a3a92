/*
 * Builds one button per tank type and keeps track of the selected one. Clicks and selections made
 * by code both reach the virtual OnSelectTank, which moves the mark, stores the tank in VXWrapper
 * if it is open, and raises OnChangeTank. Subclasses change the look through InitializeButton and
 * the starting tank through SelectDefaultTank. Until OnStart has made the buttons, the map is
 * empty, and refreshes and selections by type have no effect.
 */
#include "ui/menu/tanks/ScrollViewTanksController.h"

#include "engine/ui/Rectangle.h"
#include "engine/ui/ScrollView.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/VXWrapper.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ScrollViewTanksController)

void ScrollViewTanksController::OnCreate() {
    // Calls the virtual method, so a subclass that overrides it refreshes its own marks too.
    ProgressManager::OnTankAdded.Add(
        this, [this](TankType) { UpdateViewTanks(); });
}

void ScrollViewTanksController::OnStart() {
    MakeButtons();
    SelectDefaultTank();
    Run(After(0, [this] { ScrollToCurrentTank(); }));  // New buttons have no places yet.
}

// Creates a button for each tank, except for tanks that can't be bought or won.
void ScrollViewTanksController::MakeButtons() {
    for (const auto& tank : ContentManager::Instance().allTanks) {
        if (tank->buyType == TankShopType::Unique || _buttonTankControllers.contains(tank->type))
            continue;
        BaseButtonTankController& button = Instantiate(*buttonTankController, *parentButtonsTank);
        _buttonTankControllers.emplace(tank->type, button);
        InitializeButton(button, tank->type);
        // The type is copied because the click comes long after the loop. The reference is to the
        // created component, not to a local variable.
        button.onClick.Add(this, [this, &button, type = tank->type] { OnSelectTank(button, type); });
    }
}

void ScrollViewTanksController::InitializeButton(BaseButtonTankController& button, TankType type) const {
    button.Initialize(GetSpriteTank(type), IsOpenTank(type));
}

void ScrollViewTanksController::UpdateViewTanks() {
    for (const auto& [type, button] : _buttonTankControllers)
        InitializeButton(*button, type);
}

void ScrollViewTanksController::TakeOffPadlock() {
    // Requires a selected button.
    BaseButtonTankController& button = *_currentButtonTank;
    InitializeButton(button, _currentSelectTankType);
    // Selecting again restores the mark that the initialization cleared. As the tank is open now,
    // it also becomes the selected tank in VXWrapper.
    OnSelectTank(button, _currentSelectTankType);
}

void ScrollViewTanksController::TrySelectDefaultTank() {
    if (_buttonTankControllers.empty())
        return;
    SelectDefaultTank();
    ScrollToCurrentTank();
}

void ScrollViewTanksController::SelectDefaultTank() {
    Select(VXWrapper::GetSelectedTank().type);
}

void ScrollViewTanksController::Select(TankType type) {
    if (BaseButtonTankController* button = FindButton(type))
        OnSelectTank(*button, type);
}

void ScrollViewTanksController::OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) {
    // The old mark goes before the new one is set. In the other order, selecting the same button
    // twice would leave it without a mark.
    if (_currentButtonTank)
        _currentButtonTank->SetStateSelectBackground(false);
    _currentSelectTankType = tankType;
    _currentButtonTank = baseButton;
    baseButton.SetStateSelectBackground(true);
    if (IsOpenTank(tankType))  // The player can look at a locked tank, but not fight with it.
        VXWrapper::SetSelectedTank(tankType);
    // Comes last, so that listeners already find the new tank through the getters.
    OnChangeTank(tankType);
}

void ScrollViewTanksController::ScrollToCurrentTank() const {
    if (!_currentButtonTank)
        return;  // The list has no buttons before the window is shown for the first time.
    // The position is the width of the tiles before the current one, divided by the width of all
    // tiles but the current one. The first tile thus gives 0 and the last gives 1, even if widths
    // differ. With widths 100, 200 and 300 and the second selected, it is 100 / 400 = 0.25.
    float before = 0;
    float others = 0;
    for (const auto& tile : parentButtonsTank->GetChildren())
        if (&*tile == &_currentButtonTank->GetOwner())
            before = others;
        else
            others += tile->Get<Rectangle>().GetSize().x;
    // The lower bound of 1 prevents a division by zero if the current tile is the only one.
    parentButtonsTank->GetInParents<ScrollView>().SetNormalizedPosition(before / std::max(others, 1.0f));
}

BaseButtonTankController* ScrollViewTanksController::FindButton(TankType type) const {
    const auto found = _buttonTankControllers.find(type);
    return found == _buttonTankControllers.end() ? nullptr : found->second.Get();
}

bool ScrollViewTanksController::IsOpenTank(TankType type) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    // A type that ContentManager does not know counts as locked.
    return tank && tank->IsOpenTank();
}

std::string ScrollViewTanksController::GetSpriteTank(TankType type) {
    return ContentManager::Instance().GetTankRefsByType(type).sprite;
}

}
