/*
 * Plays the banner before a match as one timed sequence. Present fills both sides from the session
 * and starts the entry. When the sides meet, it adds the ground and the health and lets both tanks
 * attack. Then it plays the exit and switches its own object off. The ground and the health are
 * optional: their methods return early and leave the labels untouched if there is nothing to show.
 */
#include "ui/battle/versus/VersusBanner.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/Constants.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(VersusBanner)

namespace {

// In a cup the player brings both tanks; the first enemy waits there.
TankType GetOpponent() {
    const LevelManager& session = LevelManager::Instance();
    const std::vector<TournamentWaveInfo>& waves = session.CurrentChoosedTournament.tournamentWaveInfo;
    const bool isCup = session.currentLevelType == LevelType::LevelTournament;
    // The first tank of the first wave counts. If a cup has no waves, or its first wave has no
    // tanks, the right player's type from the session is used, as in other matches.
    return isCup && !waves.empty() && !waves[0].tankInfos.empty() ? waves[0].tankInfos[0].tankType
                                                                  : session.currentSessionTankTypeRightPlayer;
}

}

Task<> VersusBanner::Present() {
    const LevelManager& session = LevelManager::Instance();
    // Two people at one device are told apart by number. Otherwise the empty string makes Fill
    // show the name of the tank.
    const bool isHotSeat = session.currentLevelType == LevelType::OneVsOneLevel;
    const std::string player = LocalizationManager::LocalizedStringOrSource("ui.popup.invite.label.first");
    Fill(left, session.currentSessionTankTypeLeftPlayer, isHotSeat ? player + "1" : "");
    Fill(right, GetOpponent(), isHotSeat ? player + "2" : "");
    animationShow->PlayAnimationAsync();
    SoundManager::Instance().PlayAudioWithKey("switchToVsScreen");

    co_await Seconds(delayBeforeRoar);
    NameGround();
    ShowHealth();
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    for (const VersusSide* side : {&left, &right}) {
        Skeleton& tank = side->tankAnimation->GetSkeleton();
        tank.Play("attack");
        // The idle animation is queued behind the attack, so it takes over when the attack has
        // ended and then repeats.
        tank.Queue(Constants::TankAnimations::IdleAnimationName, {.loop = true});
    }
    // Both delays count from the start of the banner, so the time already waited is subtracted:
    // 1.8 - 0.25 = 1.55 seconds. Keep delayBeforeHide at least as long as delayBeforeRoar. With
    // these values the banner is gone after 1.8 + 0.4 = 2.2 seconds.
    co_await Seconds(delayBeforeHide - delayBeforeRoar);
    animationHide->PlayAnimationAsync();
    co_await Seconds(0.4);
    GetOwner().SetActive(false);
}

void VersusBanner::NameGround() const {
    const TerrainBase* terrain = TerrainManager::Instance().currentTerrain.Get();
    if (!terrain || LevelManager::Instance().ShouldViewWeaponIconSequence())  // The cards need that place.
        return;
    // The name of the terrain type is part of the text keys, so renaming a type requires new keys
    // for its name and description.
    const std::string key = "ground." + std::string(NameOf(terrain->type));
    groundName->SetText(LocalizationManager::LocalizedStringOrSource(key + ".name"));
    groundDescription->SetText(LocalizationManager::LocalizedStringOrSource(key + ".description"));
}

// A tank that was bought a minute ago looks as strong as the old one. In cups many come, one after the other.
void VersusBanner::ShowHealth() const {
    const Level* match = LevelManager::Instance().GetLevel();
    // Both teams need a tank, otherwise neither side shows its health.
    if (!match || match->levelType == LevelType::LevelTournament || match->firstTeamTanks.empty() ||
        match->secondTeamTanks.empty())
        return;
    const auto show = [](const VersusSide& side, const Tank& tank) {
        side.health->SetText(std::to_string(tank.GetMaxHealthPoints()));
        side.health->GetOwner().GetParent()->SetActive(true);
    };
    show(left, *match->firstTeamTanks.front());
    show(right, *match->secondTeamTanks.front());
}

void VersusBanner::Fill(const VersusSide& side, TankType type, const std::string& player) const {
    // A type without a tank leaves the picture and the name of this side as they were.
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    if (!tank)
        return;
    side.tankAnimation->SetSkeleton(tank->drawing);
    side.nameLabel->SetText(player.empty() ? tank->GetTankNameLocalization() : player);
}

}
