#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ProposalBase;
class SimpleButton;
class SpriteProgressBar;

/// A gold chest for coins, for the end of a match. As long as the player has too few of them, it shows how
/// many are missing. Chests that were paid for before come first. ResultScreen keeps it switched off.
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
    Ref<Text> goldchestCounterText;             ///< How many were paid for.
    Ref<SceneObject> goldchestProgressBarCell;  ///< Takes the place of the button.
    Ref<SpriteProgressBar> goldchestProgressBar;
    Template<SceneObject> goldchestIdleEffectsTemplates;

    Ref<SceneObject> goldchestProposalRootLayouter;
    Template<ProposalBase> proposalTemplate;  ///< Sells the chest and opens it.

    static bool IsAvailableGoldChest();
    static int CurrentChestCount();

    void InitializeGoldchest();

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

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
