/*
 * Extends the shared popup with two privacy buttons, an advertisement on opening and a pause of
 * the music. Show pauses and Hide resumes, so every Show needs its Hide, or the music stays
 * paused.
 */
#include "ui/menu/settings/MainMenuSettingsPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "foundation/audio/AudioManager.h"

namespace GameFlow {

COMPONENT(MainMenuSettingsPopup)

void MainMenuSettingsPopup::SetLocalization() {
    // The base fills the shared keys and the header first.
    SettingsPopup::SetLocalization();
    gdprButton->SetText("ui.popup.settings.terms.privacy.button");
}

void MainMenuSettingsPopup::Show() {
    AudioManager::Instance().SetPause(AudioType::Music, true);
    CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::SettingsOpen);
    SettingsPopup::Show();
}

void MainMenuSettingsPopup::Hide() {
    AudioManager::Instance().SetPause(AudioType::Music, false);
    SettingsPopup::Hide();
}

void MainMenuSettingsPopup::SetActiveCmpButton(bool isActive) {
    cmpButton->GetOwner().SetActive(isActive);
}

}
