#pragma once

#include <cstdint>
#include <memory>
#include <vector>

namespace engine {

/// Where sounds go: to the player, into memory where a test listens, or nowhere.
enum class AudioOutput { Speakers, Memory, Nowhere };

/// The sound card. Many loud sounds at once are held down together instead of being cut off.
class AudioDevice {
public:
    static constexpr int Rate = 44100;

    /// Says so in the log when there is no sound card.
    explicit AudioDevice(AudioOutput output);
    AudioDevice(const AudioDevice&) = delete;
    ~AudioDevice();

    /// Closed devices are silent: nothing may be asked of OpenAL then.
    bool IsOpen() const { return _card != nullptr; }

    /// How many sounds it can play at once.
    int GetVoiceCount() const;

    /// Stops the card while nobody plays, and lets all sounds go on later.
    void SetPaused(bool isPaused);

    /// What is heard in the next frames of AudioOutput::Memory: left and right by turns, 1 is the loudest.
    std::vector<float> Render(int frames);

private:
    struct Card;

    std::unique_ptr<Card> _card;
};

}
