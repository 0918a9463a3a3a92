#pragma once

#include "engine/audio/AudioDevice.h"
#include "engine/core/Current.h"
#include "engine/core/Ref.h"
#include "engine/core/Task.h"

#include <map>
#include <memory>
#include <optional>
#include <string>

namespace engine {

class AudioBuffer;
class AudioSource;

/// A sound file of the game. Its name is that of the file without ending, its group the folder it lies in.
/// One that ends in ".loop.ogg" goes round and round.
struct AudioClip {
    std::string file;
    std::string group;
    bool loops = false;
    float seconds = 0;  ///< Known once it is loaded.
    std::shared_ptr<const AudioBuffer> buffer;
};

using AudioClips = std::map<std::string, AudioClip, std::less<>>;

/// All sounds of the game and the device that plays them. Without a device they are silent, but last as long.
/// Components play them with an AudioSource.
class Audio : public Current<Audio> {
public:
    explicit Audio(const std::string& folder, AudioOutput output = AudioOutput::Speakers);
    ~Audio();

    const AudioClips& GetClips() const { return _clips; }

    /// Reads a file in the background and keeps it for good. What is asked for in the same frame arrives in
    /// the same frame; a clip that is there already arrives at once. Throws if there is none of that name.
    Task<const AudioClip*> Load(std::string name);

    /// How loud all sources of a group are, from 0 to 1.
    float GetVolume(const std::string& group) const;
    void SetVolume(const std::string& group, float volume) { _volumes[group] = volume; }

    /// The device is opened when the first sound is loaded.
    AudioDevice& GetDevice();

private:
    friend class AudioSource;

    /// Clips that are being read together.
    struct Batch {
        std::vector<AudioClip*> clips;
        std::optional<Task<>> reading;
    };
    Task<> ReadWithOthers(AudioClip& clip);
    Task<> Read(std::shared_ptr<Batch> batch);

    /// Whether the device has a voice for the source. What matters less, or came first, may lose its own.
    bool MakeRoomFor(AudioSource& source);
    void StartSoon(AudioSource& source);
    Task<> StartTogether();

    AudioOutput _output;
    std::optional<AudioDevice> _device;
    AudioClips _clips;
    std::shared_ptr<Batch> _batch;  // Of this frame.
    std::map<std::string, float> _volumes;
    std::vector<Ref<AudioSource>> _sounding;
    std::vector<Ref<AudioSource>> _starting;
};

}
