#pragma once

#include "foundation/kinds/GameState.h"
#include "progress/ProposalManager.h"
#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

class GUIControl;
class Tweener;

/// An offer with a chest. The chest opens at its place in the menu, and then RoulettePopup shows the prizes.
class AnimationProposalBase : public ProposalBase {
    FIELDS(AnimationProposalBase, ProposalBase, chestAnimation, chestFxTransform, leftChestSparksFxTransform,
           rightChestSparksFxTransform, chestTween, chestControl, backEffectsTemplates, delayForGoToRoulette,
           returnGameState)

public:
    inline static Event<>& OnChestOpened = ProposalManager::OnChestOpened;
    inline static Event<> ChestOpeningFinished;

    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestFxTransform;
    Ref<SceneObject> leftChestSparksFxTransform;
    Ref<SceneObject> rightChestSparksFxTransform;
    Ref<Tweener> chestTween;  ///< A tween that moves the chest to where it opens. May be missing.
    /// Any further part of the offer that appears while the chest opens. May be missing.
    Ref<GUIControl> chestControl;
    Template<SceneObject> backEffectsTemplates;  ///< A light behind the closed chest. May be missing.
    /// Seconds from the opening of the chest until RoulettePopup appears.
    float delayForGoToRoulette = 0.46f;
    GameState returnGameState = GameState::Menu;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OpenProposal() override;

protected:
    bool IsOpening() const;

private:
    void SetStartParameters();
    void OnChestEvent(const std::string& event);
    void OpenLid();
    void GoToRoulette();
    void EndOpening();

    Ref<SceneObject> _fxChest;
};

}
