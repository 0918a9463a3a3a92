/*
 * Opens a chest in the menu and hands over to the roulette. OpenProposal sets the shared state to
 * Open, blocks input and plays the skeleton's animations, whose events arrive in OnChestEvent. The
 * "Open" event starts OpenLid, and its two timers call GoToRoulette and give input back. When the
 * roulette ends, EndOpening restores the closed chest and decides what the menu offers next. The
 * state lives in ProposalManager, so one open chest also holds back other offers of this class.
 */
#include "ui/legacy/menu/proposals/AnimationProposalBase.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUIControl.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalTypes.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(AnimationProposalBase)

namespace {

constexpr float EffectSeconds = 2;

bool IsBlueChest(ProposalType type) {
    return type == ProposalType::TimerChest || type == ProposalType::DailyChest ||
           type == ProposalType::VideoChest;
}

}

void AnimationProposalBase::OnCreate() {
    if (backEffectsTemplates)
        _fxChest = EffectManager::Instance().CreateEffect(*backEffectsTemplates, *chestFxTransform,
                                                          {0, -40 * LayoutPixel, 0});
    if (chestAnimation)
        chestAnimation->OnNotice.Add(this, [this](const Notice& notice) {
            if (notice.kind == Notice::Event)
                OnChestEvent(notice.event);
        });
}

void AnimationProposalBase::OnEnable() {
    ProposalBase::OnEnable();
    SetStartParameters();
}

// Resets the state of ProposalManager, so that the next offer can be opened.
void AnimationProposalBase::OnDisable() {
    // The manager may already be gone when the component is disabled, so it is not created anew
    // just for this reset.
    if (ProposalManager* proposals = ProposalManager::InstanceIfExist())
        proposals->CurrentState = ProposalState::None;
    // Repeated here because a chest disabled during its opening may never reach the timer in
    // OpenLid that gives input back.
    GUIManager::InputEnable(*this);
}

// Used both on enabling and after the roulette, so it has to undo each visible change that
// OpenProposal and GoToRoulette make. The state is reset even for an offer without a chest.
void AnimationProposalBase::SetStartParameters() {
    ProposalManager::Instance().CurrentState = ProposalState::None;
    if (!chestAnimation)
        return;
    if (chestTween)
        chestTween->SetBeginStateImmediately();
    if (chestControl)
        chestControl->HideImmediately();
    if (_fxChest)
        _fxChest->SetActive(true);
    chestAnimation->GetOwner().SetActive(true);
    chestAnimation->GetSkeleton().Play("idle", {.loop = true});
}

bool AnimationProposalBase::IsOpening() const {
    return ProposalManager::Instance().CurrentState == ProposalState::Open;
}

void AnimationProposalBase::OpenProposal() {
    ProposalBase::OpenProposal();
    // The base class has already sent its event at this point, even for a press that is ignored
    // because a chest is opening.
    if (!chestAnimation || IsOpening())
        return;
    // Set before OnChestOpened is raised, so that listeners already see the Open state and a press
    // from one of them cannot start a second opening.
    ProposalManager::Instance().CurrentState = ProposalState::Open;
    OnChestOpened();
    GUIManager::InputDisable(*this);
    if (_fxChest)
        _fxChest->SetActive(false);
    if (chestTween)
        chestTween->SetEndState();
    if (chestControl)
        chestControl->Show();
    chestAnimation->GetSkeleton().Play("appear");
    // Queued rather than played, so that it follows "appear" instead of replacing it.
    chestAnimation->GetSkeleton().Queue("opening");
    if (IsBlueChest(type))
        SoundManager::Instance().PlayAudioWithKey("BLUE_CHEST");
}

void AnimationProposalBase::OnChestEvent(const std::string& event) {
    const auto burst = [](EffectType effect, const Ref<SceneObject>& place) {
        EffectManager::Instance().PlayEffectWith(effect, *place, {}, EffectSeconds);
        VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    };
    // The names come from the skeleton's animation data and must match it exactly; other events
    // are ignored.
    if (event == "Locker_left")
        burst(EffectType::ChestSparksLeft, leftChestSparksFxTransform);
    else if (event == "Locker_right")
        burst(EffectType::ChestSparksRight, rightChestSparksFxTransform);
    else if (event == "Open")
        OpenLid();
}

void AnimationProposalBase::OpenLid() {
    EffectManager::Instance().PlayEffectWith(
        IsBlueChest(type) ? EffectType::ChestOpenSilver : EffectType::ChestOpenGold, *chestFxTransform, {},
        EffectSeconds);
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    // Both timers count from the opening of the lid. With the default delay the roulette starts at
    // 0.46 seconds and input returns at 1.5, so input stays blocked for about one more second
    // after the chest is hidden.
    Run(After(delayForGoToRoulette, [this] { GoToRoulette(); }));
    Run(After(1.5, [this] {
        GUIManager::InputEnable(*this);
        ChestOpeningFinished();
    }));
}

// A chest that was paid for is already in the player's stock; other chests are added to it here.
void AnimationProposalBase::GoToRoulette() {
    chestAnimation->GetOwner().SetActive(false);
    // The roulette calls this when it ends, and the offer may be gone by then, so the Ref is
    // checked first.
    const auto end = [proposal = Ref<AnimationProposalBase>(this)] {
        if (proposal)
            proposal->EndOpening();
    };
    RouletteManager& roulette = RouletteManager::Instance();
    if (type == ProposalType::ChestOfCoins)
        roulette.OpenChest(RouletteChestType::Gold, true, end);
    else
        roulette.OpenNewChest(
            type == ProposalType::DailyChest ? RouletteChestType::Ad : RouletteChestType::Free, true, end);
}

// After the free chest, the menu offers a chest for a video, and then the free chest again.
void AnimationProposalBase::EndOpening() {
    // Has to come first, because the ChestOfCoins branch switches the whole offer off.
    SetStartParameters();
    if (type == ProposalType::DailyChest)
        GameManager::Instance().SetCurrentGameState(returnGameState);
    else if (type == ProposalType::ChestOfCoins)
        GetOwner().SetActive(false);
    else
        ProgressManager::Instance().IsNeedShowVideoChest = type == ProposalType::TimerChest;
}

}
