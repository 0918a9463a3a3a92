/*
 * Shows the chest of a won tournament and plays its flight to the shop once the player claims it.
 * Show() prepares the panel, a click on claimButton starts FlyAway(), and OnEndFlyChest fires when
 * the flight is over.
 */
#include "ui/result/TournamentResultPanel.h"

#include "engine/animation/Tween.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/TournamentCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TournamentResultPanel)

void TournamentResultPanel::OnCreate() {
    claimButton->onClick.Add(this, &TournamentResultPanel::OnClaimClicked);
}

// The player has got the chest already.
void TournamentResultPanel::Show() {
    // A tournament number below 1 counts as 1, so 0 still yields the chest and name of tournament
    // 1.
    const int tournament = std::max(LevelManager::Instance().CurrentChoosedTournament.number, 1);
    // Each showing starts at full scale in the default place, wherever an earlier flight ended.
    chestTransform->transform.SetScale({1, 1, 1});
    chestTransform->transform.SetPosition(chestDefaultPosition->transform.GetPosition());
    const ChestsType type = TournamentCell::GetChestTypeByTournamentNumber(tournament);
    skeletonGraphic->SetSkeleton("chest-" + StringExtension::ToLower(std::string(NameOf(type))));
    skeletonGraphic->GetOwner().SetActive(true);
    claimButton->GetOwner().SetActive(true);
    if (nameLabel)
        nameLabel->SetText(TournamentCell::GetTournamentName(tournament));
    if (badge)
        badge->SetActive(false);
}

void TournamentResultPanel::OnClaimClicked() {
    // Hidden first, so that a second click can't start another flight.
    claimButton->GetOwner().SetActive(false);
    claimChestVfx->Play();
    Run(FlyAway());
}

Task<> TournamentResultPanel::FlyAway() {
    increaseScaleAnimation->PlayAnimationAsync();
    co_await Seconds(increaseScaleAnimation->lenght);
    decreaseScaleAnimation->PlayAnimationAsync();
    moveAnimation->PlayAnimationAsync();
    // With a move of 0.5 s and a shrink of 0.8 s, the last wait below takes the remaining 0.3 s.
    co_await Seconds(moveAnimation->lenght);
    SoundManager::Instance().PlayAudioWithKey("dailyGiftChest");
    if (shop) {
        skeletonGraphic->GetOwner().SetActive(false);
        badge->SetActive(true);
        Tween(*shop).Scale(1.3f, 0.1s).Scale(1, 0.15s);
    }
    // Waits, so that the player sees where the chest went.
    co_await Seconds(decreaseScaleAnimation->lenght - moveAnimation->lenght);
    OnEndFlyChest();
}

}
