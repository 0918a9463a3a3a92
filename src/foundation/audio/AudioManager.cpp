/*
 * Owns the link to the SoundManager and turns nested pause requests into OnPause events. OnCreate
 * must have run before GetSoundManager is used, because it sets the reference.
 */
#include "foundation/audio/AudioManager.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(AudioManager)

void AudioManager::OnCreate() {
    SoundManager* soundManager = GetOwner().Find<SoundManager>();
    _soundManager = soundManager ? *soundManager : GetOwner().Add<SoundManager>();
    _soundManager->Initialize();
    SingletonComponent::OnCreate();
}

SoundManager& AudioManager::GetSoundManager() const {
    return *_soundManager;
}

void AudioManager::SetPause(AudioType audioType, bool isPaused) {
    // Throws for a type that has no entry in the map.
    int& requests = _requestToPause.at(audioType);
    if (isPaused) {
        ++requests;
        OnPause(audioType, true);
        return;
    }
    // Two requests and one release leave 1, so no event is sent. HangarTank starts at 1, so its
    // first release reaches 0 and sends false.
    if (requests > 0)
        --requests;
    if (requests == 0)
        OnPause(audioType, false);
}

}
