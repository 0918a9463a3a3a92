#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ProposalBase;
class SimpleButton;
class SpriteProgressBar;

/// Offers a gold chest for coins at the end of a match, or shows how many coins the player has if these are
/// too few. Chests that were paid before are opened first. ResultScreen never shows this panel.
class GoldchestPanel : public Component {
    FIELDS(GoldchestPanel, Component, goldchestSprite, goldchestHeaderText, goldchestLockedHeaderColor,
           goldchestUnlockedHeaderColor, goldchestButton, goldchestButtonText, goldchestButtonSpriteCell,
           goldchestCounterCell, goldchestCounterText, goldchestProgressBar, goldchestProgressBarCell,
           goldchestIdleEffectsTemplates, goldchestProposalRootLayouter, proposalTemplate)

public:
    Ref<Sprite> goldchestSprite;
    Ref<Text> goldchestHeaderText;
    Color goldchestLockedHeaderColor = {180, 170, 203, 255};
    Color goldchestUnlockedHeaderColor = {255, 201, 40, 255};

    Ref<SimpleButton> goldchestButton;
    Ref<Text> goldchestButtonText;
    Ref<SceneObject> goldchestButtonSpriteCell;  ///< The coin beside the price.
    Ref<SceneObject> goldchestCounterCell;
    Ref<Text> goldchestCounterText;  ///< How many chests the player has paid already.
    /// A progress bar that replaces the button if the player has too few coins.
    Ref<SceneObject> goldchestProgressBarCell;
    Ref<SpriteProgressBar> goldchestProgressBar;
    Template<SceneObject> goldchestIdleEffectsTemplates;

    Ref<SceneObject> goldchestProposalRootLayouter;
    /// The animated chest, which takes the player's coins and opens.
    Template<ProposalBase> proposalTemplate;

    static bool IsAvailableGoldChest();
    static int CurrentChestCount();

    void InitializeGoldchest();

    void OnCreate() override;
    void OnEnable() override;

private:
    void InitializeProposalChestOfCoins();
    void UpdateLockedHeaderGoldchest(const std::string& coins) const;
    void ShowAvailable();
    void ShowLocked();
    void ShowProposal(bool isOpening) const;
    void GoldchestButton_OnClick();

    Ref<ProposalBase> _currentChestOfCoins;
    Ref<SceneObject> _fxChest;
};

}
