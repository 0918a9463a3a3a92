#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

class SoundManager;

/// Groups of sounds that can be muted, such as Music while a popup is open. Nothing mutes SoundsUI and
/// MusicRadio.
NAMED_ENUM(AudioType, int, SoundsUI = 1, Music = 2, MusicRadio = 3, HangarTank = 4)

/// Creates the SoundManager, and counts the requests to mute a group of sounds. AudioController and
/// GarageTank hear OnPause, and mute their sounds.
class AudioManager : public SingletonComponent<AudioManager> {
    FIELDS(AudioManager, SingletonComponent<AudioManager>)

public:
    /// Passes true at each request to mute a group, and false when the last request has ended.
    Event<AudioType, bool> OnPause;

    void OnCreate() override;

    SoundManager& GetSoundManager() const;

    void SetPause(AudioType audioType, bool isPaused);

    /// Whether there is no request to mute the group.
    bool IsEnableAudioByType(AudioType audioType) const { return _requestToPause.at(audioType) <= 0; }

private:
    Ref<SoundManager> _soundManager;
    // The tank in the garage is silent until the hangar opens.
    std::map<AudioType, int> _requestToPause = {{AudioType::SoundsUI, 0},
                                                {AudioType::Music, 0},
                                                {AudioType::MusicRadio, 0},
                                                {AudioType::HangarTank, 1}};
};

}
