#pragma once

#include "foundation/audio/AudioManager.h"
#include "foundation/PlainManager.h"

namespace GameFlow {

class AudioSourceWrapper;

/// Plays the music of the main menu, which has two layers: a band and a radio. Popups can mute the band.
class AudioController : public PlainManager<AudioController> {
public:
    static constexpr const char* MusicKeys = "musicMenu_0";
    static constexpr const char* MusicRadioKeys = "musicMenu_0_radio";

    AudioController();
    AudioController(const AudioController&) = delete;
    ~AudioController();

    void PlayMainMenuAudio();
    void StopMainMenuAudio();
    void OnMainMusicChanged(AudioType audioType, bool isPause);

private:
    Ref<AudioSourceWrapper> _musicWrapper;
};

}
