/*
 * Declares an offer that plays a chest opening on the menu itself and holds what that needs: the
 * animation, the places for its effects, a delay and a game state to return to. Derived offers
 * start it through OpenProposal and can read, but not set, the flag for a running opening.
 */
#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// An offer with a chest that opens on the spot, before its prizes roll by.
class AnimationProposalBase : public ProposalBase {
    FIELDS(AnimationProposalBase, ProposalBase, chestAnimation, chestFxTransform, leftChestSparksFxTransform,
           rightChestSparksFxTransform, delayForGoToRoulette, returnGameState)

public:
    // Both events are static, so a listener hears the chests of all instances and gets no argument
    // that tells them apart.
    inline static Event<> OnChestOpened;
    inline static Event<> ChestOpeningFinished;

    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestFxTransform;
    Ref<SceneObject> leftChestSparksFxTransform;
    Ref<SceneObject> rightChestSparksFxTransform;
    float delayForGoToRoulette = 0.46f;  ///< Seconds, from the open lid.
    GameState returnGameState = GameState::Menu;

    void OnCreate() override;
    void OnEnable() override;
    void OpenProposal() override;

protected:
    bool IsOpening() const { return _isOpening; }

private:
    void SetStartParameters();
    void HearChest(const std::string& event);
    void OpenLid();
    void GoToRoulette();
    void EndOpening();

    bool _isOpening = false;
};

}
