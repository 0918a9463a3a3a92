/*
 * Stops the game's time and its sounds while the settings are open over a match, and restores both
 * in Hide from what Show has saved.
 */
#include "ui/battle/popups/PausePopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(PausePopup)

namespace {

constexpr auto PauseReason = "pause";

}

void PausePopup::Show(const std::string& showReason) {
    const LevelType type = LevelManager::Instance().currentLevelType;
    menuButton->GetOwner().SetActive(type != LevelType::LevelTutorial);
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::PauseOpen);
    // If time already stands still, the saved scale must stay: storing 0 here would make Hide
    // restore 0, and the match would never go on. A game at 0.5 is saved as 0.5 and resumes at
    // 0.5.
    if (type != LevelType::Multiplayer && Time::GetScale() > 0) {
        _timeScale = Time::GetScale();
        Time::SetScale(0);
        PauseSounds();
    }
    SettingsPopup::Show(showReason);
}

// The music goes on, so that the player hears what the switch for the music does.
void PausePopup::PauseSounds() {
    for (AudioSourceWrapper* player :
         SoundManager::Instance().GetOwner().FindAllInChildren<AudioSourceWrapper>())
        if (player->GetSource().IsPlaying() && player->GetSource().group == AudioKeys::Category::INGAME) {
            player->Pause(PauseReason);
            _pausedSounds.emplace_back(player);
        }
}

void PausePopup::Hide() {
    // The exchange empties the list, so a second Hide resumes nothing twice.
    for (const Ref<AudioSourceWrapper>& player : std::exchange(_pausedSounds, {}))
        if (player)
            player->Unpause(PauseReason);
    if (Time::GetScale() == 0)
        Time::SetScale(_timeScale);
    SettingsPopup::Hide();
}

}
