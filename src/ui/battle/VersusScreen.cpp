/*
 * Fills both sides from the session's tanks, plays the meeting and starts the match on a separate
 * timer. Present runs beside the rest of Show, so the banner can still be visible when the tanks
 * already obey. If weapon cards are due, their screen is opened and no timer is started here.
 */
#include "ui/battle/VersusScreen.h"

#include "engine/device/Device.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/battle/WeaponCardsScreen.h"
#include "ui/framework/UiManager.h"

namespace GameFlow {

COMPONENT(VersusScreen)

void VersusScreen::Show() {
    const LevelManager& session = LevelManager::Instance();
    const bool isHotSeat = session.currentLevelType == LevelType::OneVsOneLevel;
    const std::string player = LocalizationManager::LocalizedStringOrSource("ui.popup.invite.label.first");
    // An empty name makes Fill use the tank's own. Two players on one device get the same word
    // with 1 and 2 after it.
    Fill(left, session.currentSessionTankTypeLeftPlayer, isHotSeat ? player + "1" : "");
    Fill(right, session.currentSessionTankTypeRightPlayer, isHotSeat ? player + "2" : "");
    AnimatedUiGeneralWidget::Show();
    SoundManager::Instance().PlayAudioWithKey("switchToVsScreen");

    Run(Present());
    if (session.ShouldViewWeaponIconSequence())
        UiManager::Instance().Get<WeaponCardsScreen>().Show();
    else
        BeginMatch();
}

// Even if somebody has closed this window meanwhile.
void VersusScreen::BeginMatch() {
    After(
        delayBeforeGame,
        [] {
            GameManager& game = GameManager::Instance();
            // The state may have changed during the delay, and then it must not be forced back
            // into the game.
            if (game.GetCurrentGameState() == GameState::Versus)
                game.SetCurrentGameState(GameState::Game);
        });
}

void VersusScreen::Fill(const VersusSide& side, TankType type, const std::string& player) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    // An unknown tank type leaves the side as it is.
    if (!tank)
        return;
    side.tankAnimation->SetSkeleton(tank->drawing);
    side.nameLabel->SetText(player.empty() ? tank->GetTankNameLocalization() : player);
}

Task<> VersusScreen::Present() {
    co_await Seconds(delayBeforeRoar);
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    for (const VersusSide* side : {&left, &right}) {
        Skeleton& tank = side->tankAnimation->GetSkeleton();
        tank.Play("attack");
        // Queued behind the attack, so the tank falls into a looping idle instead of stopping.
        tank.Queue("idle", {.loop = true});
    }
    // Both delays count from Show: after 0.25 seconds the wait is 1.55 more, so the banner leaves
    // at 1.8, which is 1.2 after the default start of the match.
    co_await Seconds(delayBeforeHide - delayBeforeRoar);
    Hide();
}

}
