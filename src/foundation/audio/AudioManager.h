#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

class SoundManager;

/// Groups of sounds that a popup can silence while it is shown.
NAMED_ENUM(AudioType, int, SoundsUI = 1, Music = 2, MusicRadio = 3, HangarTank = 4)

/// Owns the sounds of the game and counts who wants a group of them to be silent.
class AudioManager : public SingletonComponent<AudioManager> {
    FIELDS(AudioManager, SingletonComponent<AudioManager>)

public:
    /// The group, and whether somebody wants it silent. Comes with each request, and when the last is gone.
    Event<AudioType, bool> OnPause;

    void OnCreate() override;

    SoundManager& GetSoundManager() const;

    void SetPause(AudioType audioType, bool isPaused);

    /// Whether nobody wants the group to be silent.
    bool IsEnableAudioByType(AudioType audioType) const { return _requestToPause.at(audioType) <= 0; }

private:
    Ref<SoundManager> _soundManager;
    std::map<AudioType, int> _requestToPause = {{AudioType::SoundsUI, 0},
                                                {AudioType::Music, 0},
                                                {AudioType::MusicRadio, 0},
                                                {AudioType::HangarTank, 1}};
};

}
