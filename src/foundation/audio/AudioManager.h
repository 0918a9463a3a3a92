#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

class SoundManager;

/// The groups of sounds that can be muted, for example while a popup is open.
NAMED_ENUM(AudioType, int, SoundsUI = 1, Music = 2, MusicRadio = 3, HangarTank = 4)

/// Creates the SoundManager, and mutes groups of sounds as long as there is at least one request.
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
    std::map<AudioType, int> _requestToPause = {{AudioType::SoundsUI, 0},
                                                {AudioType::Music, 0},
                                                {AudioType::MusicRadio, 0},
                                                {AudioType::HangarTank, 1}};
};

}
