#pragma once

#include "foundation/kinds/GameState.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;
class SimpleButton;
class SpriteScrollView;
class TankScrollItem;

/// Shows all tanks in a row that the player can scroll. The one in the middle is marked, but not chosen.
class SelectTankScreen : public GUIScreen {
    FIELDS(SelectTankScreen, GUIScreen, scrollItemTemplate, scrollContentRoot, selectTankScrollView,
           playerOneChooseLabel, tankNameLabel, coinsLabel, upgradeTankButton, settingsButton, backButton,
           coinsCell, coinsLayouter, rootCoinsCell)

public:
    static constexpr float SCROLL_ITEM_SIZE = 120 * LayoutPixel;

    Template<TankScrollItem> scrollItemTemplate;
    Ref<SceneObject> scrollContentRoot;  ///< Has a Row.
    Ref<SpriteScrollView> selectTankScrollView;

    Ref<Text> playerOneChooseLabel;
    Ref<Text> tankNameLabel;
    // upgradeTankButton and settingsButton do nothing.
    Ref<SimpleButton> upgradeTankButton;
    Ref<SimpleButton> settingsButton;
    Ref<SimpleButton> backButton;

    Ref<Text> coinsLabel;
    Ref<GUILayoutCell> coinsCell;  ///< The cell with the number of coins. As wide as that number.
    Ref<GUILayouter> coinsLayouter;
    Ref<GUILayoutCell> rootCoinsCell;

    int GetCurrentIndex() const { return _currentIndex; }
    void SetCurrentIndex(int index);

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;

private:
    void AddItem(std::size_t number);
    void ShowNeighbours();
    void InitializeCoinsBar(bool isMore);
    void OnContentPositionChange();
    void SettingsButton_OnClick() {}
    void BackButton_OnClick() { Leave(GameState::Menu); }

    std::vector<Ref<TankScrollItem>> _scrollContentItems;
    int _currentIndex = 0;
};

}
