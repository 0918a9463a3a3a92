/*
 * Leads a chest from the tap to the roulette and back. OpenProposal starts the skeleton's
 * animations, and their events drive the rest: sparks for the lockers, then the lid, which starts
 * the delay before GoToRoulette. The roulette gets EndOpening as its callback, which brings the
 * idle chest back. _isOpening holds off a second opening in between.
 */
#include "ui/menu/proposals/AnimationProposalBase.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "gameflow/GameManager.h"
#include "progress/ProgressManager.h"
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
    if (chestAnimation)
        chestAnimation->OnNotice.Add(
            this,
            [this](const Notice& notice) {
                if (notice.kind == Notice::Event)
                    HearChest(notice.event);
            });
}

void AnimationProposalBase::OnEnable() {
    ProposalBase::OnEnable();
    SetStartParameters();
}

void AnimationProposalBase::SetStartParameters() {
    _isOpening = false;
    if (!chestAnimation)
        return;
    // GoToRoulette has hidden the chest, so it must be shown again before it can idle.
    chestAnimation->GetOwner().SetActive(true);
    chestAnimation->GetSkeleton().Play("idle", {.loop = true});
}

void AnimationProposalBase::OpenProposal() {
    ProposalBase::OpenProposal();
    // The base step above runs on every call, but the rest only once until SetStartParameters
    // clears the flag. Without a chest animation the flag isn't touched.
    if (!chestAnimation || std::exchange(_isOpening, true))
        return;
    OnChestOpened();
    chestAnimation->GetSkeleton().Play("appear");
    chestAnimation->GetSkeleton().Queue("opening");
    if (IsBlueChest(type))
        SoundManager::Instance().PlayAudioWithKey("BLUE_CHEST");
}

void AnimationProposalBase::HearChest(const std::string& event) {
    const auto burst = [](EffectType effect, const Ref<SceneObject>& place) {
        EffectManager::Instance().PlayEffectWith(effect, *place, {}, EffectSeconds);
        VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    };
    // The names must match the events in the skeleton's animations. Without "Open" the roulette
    // isn't reached, and the flag stays set until the object is enabled again.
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
    // This delay and the one of 1.5 seconds below start together and don't wait for each other.
    Run(After(
        delayForGoToRoulette, [this] { GoToRoulette(); }));
    Run(After(1.5, [] { ChestOpeningFinished(); }));
}

// Whoever pays for a chest has it since then. The others come into the stock now.
void AnimationProposalBase::GoToRoulette() {
    chestAnimation->GetOwner().SetActive(false);
    // Holds a reference rather than a bare pointer, since the proposal may be gone when the
    // roulette ends. It is tested before use.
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

// Behind the free chest comes one for a video, and the other way round.
void AnimationProposalBase::EndOpening() {
    SetStartParameters();
    // After a timer chest the flag becomes true, and after a video chest false. The daily chest
    // returns to the given game state instead, and a chest of coins changes neither.
    if (type == ProposalType::DailyChest)
        GameManager::Instance().SetCurrentGameState(returnGameState);
    else if (type != ProposalType::ChestOfCoins)
        ProgressManager::Instance().IsNeedShowVideoChest = type == ProposalType::TimerChest;
}

}
