/*
 * Builds a row of tanks once and derives the current one from the scroll offset. Each move of the
 * content updates the index and the transparency of the items; a changed index also updates which
 * items are active and which one has its circle. An item's position in _scrollContentItems is its
 * number in allTanks, so both must keep the same order.
 */
#include "ui/legacy/screens/people/SelectTankScreen.h"

#include "engine/ui/Rectangle.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/ShowAmount.h"
#include "ui/legacy/widgets/people/TankScrollItem.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SelectTankScreen)

void SelectTankScreen::OnCreate() {
    for (std::size_t i = 0; i < ContentManager::Instance().allTanks.size(); ++i)
        AddItem(i);
    // SetCurrentIndex refreshes the items only when the index changes. It starts at 0, so the
    // first refresh has to be made here.
    ShowNeighbours();
}

// Adds a tank to the row, in an object that keeps its place in the row while the tank is inactive.
void SelectTankScreen::AddItem(std::size_t number) {
    const GUITank& tank = *ContentManager::Instance().allTanks[number];
    SceneObject& place = scrollContentRoot->AddChild("Place " + std::to_string(number));
    place.Add<Rectangle>().SetSize({SCROLL_ITEM_SIZE, SCROLL_ITEM_SIZE});
    TankScrollItem& item = Instantiate(*scrollItemTemplate, place);
    item.tankSpriteUnlocked->SetDrawing(tank.GetTankSpriteName());
    _scrollContentItems.emplace_back(item);
}

void SelectTankScreen::OnEnable() {
    Listen(settingsButton->onClick, &SelectTankScreen::SettingsButton_OnClick);
    Listen(backButton->onClick, &SelectTankScreen::BackButton_OnClick);
    Listen(selectTankScrollView->OnContentPositionChange, &SelectTankScreen::OnContentPositionChange);
    Listen(ProgressManager::CoinsUpdate, &SelectTankScreen::InitializeCoinsBar);
}

void SelectTankScreen::OnStart() {
    InitializeCoinsBar(true);
    OnContentPositionChange();
}

void SelectTankScreen::InitializeCoinsBar(bool) {
    ShowAmount(ProgressManager::Instance().Coins, *coinsLabel, *coinsCell, *coinsLayouter, *rootCoinsCell);
}

void SelectTankScreen::OnContentPositionChange() {
    // The offset is negated, so x grows as the player moves to later tanks.
    const float x = -selectTankScrollView->GetContentOffsetValue();
    // Half an item is added to round to the nearest tank: with items 120 wide, x = 170 gives 230 /
    // 120, so index 1. Clamping keeps the index on a tank when the content is pulled past either
    // end.
    SetCurrentIndex(std::clamp(int((x + SCROLL_ITEM_SIZE / 2) / SCROLL_ITEM_SIZE), 0,
                               int(_scrollContentItems.size()) - 1));
    for (int i = 0; i < std::ssize(_scrollContentItems); ++i) {
        // Distance is counted in items. Up to 1 the item is opaque, at 1.25 its alpha is 0.5 and
        // at 1.5 it is 0.
        const float distance = std::abs(float(i) * SCROLL_ITEM_SIZE - x) / SCROLL_ITEM_SIZE;
        _scrollContentItems[i]->SetAlpha(distance < 1 ? 1 : 3 - 2 * distance);
    }
}

void SelectTankScreen::SetCurrentIndex(int index) {
    if (std::exchange(_currentIndex, index) != index)
        ShowNeighbours();
}

void SelectTankScreen::ShowNeighbours() {
    for (int i = 0; i < std::ssize(_scrollContentItems); ++i) {
        TankScrollItem& item = *_scrollContentItems[i];
        // Two tanks on each side stay active. Only the item is switched, not its place, so the row
        // keeps its length.
        item.GetOwner().SetActive(std::abs(i - _currentIndex) <= 2);
        item.circle->GetOwner().SetActive(i == _currentIndex);
    }
}

}
