/*
 * Starts and stops the two layers of the menu music through the SoundManager, and mutes one of
 * them when the AudioManager reports a pause of Music.
 */
#include "foundation/audio/AudioController.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

AudioController::AudioController() {
    AudioManager::Instance().OnPause.Add(this, &AudioController::OnMainMusicChanged);
}

AudioController::~AudioController() {
    // The AudioManager may already be gone at shutdown, so it is only looked up, not required.
    if (AudioManager* manager = AudioManager::InstanceIfExist())
        manager->OnPause.Remove(this, &AudioController::OnMainMusicChanged);
}

void AudioController::PlayMainMenuAudio() {
    StopMainMenuAudio();
    // Only this layer's player is kept, so a pause leaves the radio audible. It is null if the
    // sound couldn't be played.
    _musicWrapper = SoundManager::Instance().PlayAudioWithKey(MusicKeys);
    SoundManager::Instance().PlayAudioWithKey(MusicRadioKeys);
}

void AudioController::StopMainMenuAudio() {
    SoundManager::Instance().StopAudioWithKey(MusicKeys);
    SoundManager::Instance().StopAudioWithKey(MusicRadioKeys);
}

void AudioController::OnMainMusicChanged(AudioType audioType, bool isPause) {
    if (audioType != AudioType::Music || !_musicWrapper)
        return;
    // No reason is needed here, since the AudioManager already counts the requests.
    if (isPause)
        _musicWrapper->Mute({});
    else
        _musicWrapper->Unmute({});
}

}
