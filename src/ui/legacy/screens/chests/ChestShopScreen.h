#pragma once

#include "ui/legacy/screens/GUIScreen.h"

#include <vector>

namespace GameFlow {

class CardShopScrollItem;
class ChestScrollItem;
class FreeChestScrollItem;
class GUILayoutCell;
class GUILayouter;
class SimpleButton;
class SpriteScrollView;

/// The older shop, with chests on one tab and cards on the other.
class ChestShopScreen : public GUIScreen {
    FIELDS(ChestShopScreen, GUIScreen, chestsButton, cardsButton, chestsSprite, cardsSprite, chestsLabel,
           cardsLabel, activeSpriteColor, inactiveSpriteColor, activeLabelColor, inactiveLabelColor,
           chestsScrollLayouter, cardsScrollLayouter, chestScrollView, cardScrollView, chestsContainer,
           cardsContainer, freeChestCellTemplate, chestCellTemplate, cardScrollItemTemplate,
           currentCoinsLabel, coinsCell, coinsLayouter, rootCoinsCell, currentGemsLabel, gemsCell,
           gemsLayouter, rootGemsCell, gemsPictureCell, cardsTimerLabel, notificationGO, backButton)

public:
    Ref<SimpleButton> chestsButton;
    Ref<SimpleButton> cardsButton;
    Ref<Sprite> chestsSprite;
    Ref<Sprite> cardsSprite;
    Ref<Text> chestsLabel;
    Ref<Text> cardsLabel;
    Color activeSpriteColor;
    Color inactiveSpriteColor = {190, 180, 210, 255};
    Color activeLabelColor;
    Color inactiveLabelColor = {255, 255, 255, 160};
    Ref<SceneObject> chestsScrollLayouter;
    Ref<SceneObject> cardsScrollLayouter;
    Ref<SpriteScrollView> chestScrollView;
    Ref<SpriteScrollView> cardScrollView;
    Ref<SceneObject> chestsContainer;
    Ref<SceneObject> cardsContainer;

    Template<FreeChestScrollItem> freeChestCellTemplate;
    Template<ChestScrollItem> chestCellTemplate;
    Template<CardShopScrollItem> cardScrollItemTemplate;

    // The player's coins and gems, for ShowAmount.
    Ref<Text> currentCoinsLabel;
    Ref<GUILayoutCell> coinsCell;
    Ref<GUILayouter> coinsLayouter;
    Ref<GUILayoutCell> rootCoinsCell;
    Ref<Text> currentGemsLabel;
    Ref<GUILayoutCell> gemsCell;
    Ref<GUILayouter> gemsLayouter;
    Ref<GUILayoutCell> rootGemsCell;

    Ref<SceneObject> gemsPictureCell;  ///< The picture of a gem, on which the effect for spent gems plays.
    Ref<Text> cardsTimerLabel;
    Ref<SceneObject> notificationGO;  ///< A mark for offers that the player hasn't seen.
    Ref<SimpleButton> backButton;

    void ChangeLayoutersVisibility(bool isChestsVisible);

    /// Moves all chests and cards back into their containers. Not called.
    void RefreshSlots() const;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnStart() override;
    void OnFrame() override;

protected:
    /// Each tab reports that it was opened, instead of the screen.
    bool SendsEventOnOpen() const override { return false; }
    void OpenAnimationEnd() override;
    void AndroidBackButtonPressed() override;

private:
    void CreateChests();
    void CreateCards();
    void RefreshCards();
    void RefreshCounts() const;
    void InitializeCoins();
    void InitializeGems();
    void ProgressManager_CoinsUpdate(bool isMore);
    void ProgressManager_GemsUpdate(bool isMore);
    void ShowTab(bool isChests);
    void ChangeNotificationLayouterVisibility() const;
    void OnCardClaimed();
    void BackButton_OnClick();

    // The current shop screen. A new screen destroys the old one.
    inline static Ref<ChestShopScreen> _instance;

    std::vector<Ref<ChestScrollItem>> _chestScrollItemList;
    std::vector<Ref<CardShopScrollItem>> _cardScrollItemList;
    bool _isCardsLayoutVisible = true;
    bool _isChestOpening = false;
};

}
