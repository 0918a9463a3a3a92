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
class AudioVoice;

/// A sound file. Its name in AudioClips is that of the file without extension, its group that of the folder.
/// A file that ends in ".loop.ogg" is meant to play in a loop.
struct AudioClip {
    std::string file;
    std::string group;
    bool loops = false;
    float seconds = 0;  ///< 0 until the clip is loaded.
    std::shared_ptr<const AudioBuffer> buffer;
};

using AudioClips = std::map<std::string, AudioClip, std::less<>>;

/// All sounds, and the device that plays them. Without a device, sounds are silent but take the same time.
/// Components play sounds with an AudioSource.
class Audio : public Current<Audio> {
public:
    explicit Audio(const std::string& folder, AudioOutput output = AudioOutput::Speakers);
    ~Audio();

    const AudioClips& GetClips() const { return _clips; }

    /// Reads the file in the background and keeps it in memory. Sounds requested in the same frame are ready
    /// together, loaded ones at once. Throws if there is no such sound or its file is damaged.
    Task<const AudioClip*> Load(std::string name);

    /// The volume of all sources of a group, such as music, from 0 to 1.
    float GetVolume(const std::string& group) const;
    void SetVolume(const std::string& group, float volume) { _volumes[group] = volume; }

    /// Opens the device at the first call.
    AudioDevice& GetDevice();

private:
    friend class AudioSource;

    /// Sounds that were requested in the same frame, and are read together.
    struct Batch {
        std::vector<AudioClip*> clips;
        std::optional<Task<>> reading;
    };
    struct FadingVoice {
        std::unique_ptr<AudioVoice> voice;
        double end;
    };
    Task<> KeepConnected();
    Task<> ReadWithOthers(AudioClip& clip);
    Task<> Read(std::shared_ptr<Batch> batch);

    /// Returns whether there is room for a new sound. If the device is full, stops the oldest of the least
    /// important sounds, unless all are more important than the new one.
    bool MakeRoomFor(AudioSource& source);
    /// Without this, a sound that is stopped or paused would end with a click.
    void FadeOut(std::unique_ptr<AudioVoice> voice);
    void StartSoon(AudioSource& source);
    Task<> StartTogether();

    AudioOutput _output;
    std::optional<AudioDevice> _device;
    AudioClips _clips;
    std::shared_ptr<Batch> _batch;  // The sounds requested in this frame, or null.
    std::map<std::string, float> _volumes;
    std::vector<Ref<AudioSource>> _sounding;  ///< Those that play on the device.
    std::vector<FadingVoice> _fading;         ///< The oldest one first.
    std::vector<Ref<AudioSource>> _starting;  ///< Those that start at the end of this frame.
};

}
