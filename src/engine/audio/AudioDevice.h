#pragma once

#include <cstdint>
#include <memory>
#include <vector>

namespace engine {

/// Where sounds are played: on the speakers, into memory for tests, or nowhere.
enum class AudioOutput { Speakers, Memory, Nowhere };

/// The sound card. If many loud sounds play at once, a limiter lowers them instead of cutting them off.
class AudioDevice {
public:
    static constexpr int Rate = 44100;

    /// Opens the sound card. If there is none, logs a message.
    explicit AudioDevice(AudioOutput output);
    AudioDevice(const AudioDevice&) = delete;
    ~AudioDevice();

    /// Whether there is a sound card. If not, OpenAL must not be called.
    bool IsOpen() const { return _card != nullptr; }

    int GetVoiceCount() const;  ///< How many sounds can play at once.

    /// Stops all sounds while the game is paused, and lets them go on later.
    void SetPaused(bool isPaused);

    /// If the sound card was lost, for example because the system restarted its sound server, opens it again.
    /// Returns whether it did, since all sounds have then ended.
    bool Reconnect();

    /// For AudioOutput::Memory only. A frame has one sample for the left ear and one for the right, from -1
    /// to 1.
    std::vector<float> Render(int frames);

private:
    struct Card;

    std::unique_ptr<Card> _card;
};

}
