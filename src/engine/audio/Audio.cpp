/*
 * Finds the sound files of a folder, loads them on request and shares the voices of the device
 * among the sources. Load collects the requests of a frame in a batch, which Read decodes on other
 * threads while the game goes on. A source that wants to sound needs a place from MakeRoomFor.
 * StartSoon gathers sources in a similar way, so that their voices start together at the end of
 * the frame.
 */
#include "engine/audio/Audio.h"

#include "engine/audio/AudioSource.h"
#include "engine/audio/AudioVoice.h"
#include "engine/audio/OggFile.h"
#include "engine/core/Time.h"
#include "engine/core/Wait.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <future>
#include <stdexcept>

namespace engine {

namespace {

AudioClips FindClips(const std::string& folder) {
    AudioClips clips;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        const std::filesystem::path& file = entry.path();
        if (file.extension() != ".ogg")
            continue;
        // For "rain.loop.ogg", the stem is "rain.loop" and its extension ".loop", so the name
        // becomes "rain".
        const bool loops = file.stem().extension() == ".loop";
        const std::string name = (loops ? file.stem() : file).stem().string();
        // Names must be unique across all folders, because insert keeps the first clip and drops a
        // later one of the same name.
        clips.insert({name, {file, file.parent_path().filename().string(), loops, 0, nullptr}});
    }
    return clips;
}

// A file that can't be read gives empty samples, which Load reports to its caller.
std::vector<Samples> ReadAll(const std::vector<AudioClip*>& clips) {
    std::vector<std::future<Samples>> files;
    for (const AudioClip* clip : clips)
        files.push_back(std::async(std::launch::async, ReadOgg, clip->file));
    std::vector<Samples> all(files.size());
    for (std::size_t i = 0; i < files.size(); ++i)
        try {
            // Rethrows what ReadOgg threw. Catching it here lets the other files of the batch
            // still load.
            all[i] = files[i].get();
        } catch (const std::exception&) {
        }
    return all;
}

void Fill(AudioClip& clip, const Samples& samples) {
    // A clip that was requested twice in a frame is in the batch twice. The second time, it keeps
    // the buffer that it has.
    if (clip.buffer || samples.values.empty())
        return;
    clip.buffer = std::make_shared<AudioBuffer>(samples);
    clip.seconds = samples.GetSeconds();
}

}

Audio::Audio(const std::string& folder, AudioOutput output) : _output(output), _clips(FindClips(folder)) {
    setenv("ALSOFT_CONF", (folder + "/openal.conf").c_str(), 0);  // Is read after the user's settings.
}

// No voice may outlive the device.
Audio::~Audio() {
    // The sources own these voices, so they must let go of them here. Those in _fading are
    // destroyed before _device anyway, because they are declared after it.
    for (const Ref<AudioSource>& source : _sounding)
        if (source)
            source->_voice = nullptr;
}

AudioDevice& Audio::GetDevice() {
    if (!_device) {
        _device.emplace(_output);
        if (_device->IsOpen() && _output == AudioOutput::Speakers)
            KeepConnected();
    }
    return *_device;
}

Task<> Audio::KeepConnected() {
    while (true) {
        co_await RealSeconds(1);
        if (!_device->Reconnect())
            continue;
        // Loops over a copy, so that changes to _sounding during Pause or Resume can't break the
        // loop.
        for (const Ref<AudioSource>& source : std::vector(_sounding))
            if (source && source->_voice) {
                source->Pause();
                source->Resume();
            }
    }
}

// Without speakers, the file is read at once, so that tests run the same way each time.
Task<const AudioClip*> Audio::Load(std::string name) {
    const auto found = _clips.find(name);
    if (found == _clips.end())
        throw std::out_of_range("There is no sound " + name);
    AudioClip& clip = found->second;
    if (clip.seconds == 0) {
        // Without a device, only the length is read and the buffer stays null.
        if (!GetDevice().IsOpen())
            clip.seconds = ReadOggSeconds(clip.file);
        else if (_output == AudioOutput::Memory)
            Fill(clip, ReadOgg(clip.file));
        else
            co_await ReadWithOthers(clip);
    }
    if (clip.seconds == 0)
        throw std::runtime_error("The sound " + name + " is empty or damaged");
    co_return &clip;
}

Task<> Audio::ReadWithOthers(AudioClip& clip) {
    if (!_batch) {
        _batch = std::make_shared<Batch>();
        _batch->reading = Read(_batch);
    }
    // Read sets _batch to null at the end of the frame, so each waiting caller holds on to its own
    // batch.
    const auto batch = _batch;
    batch->clips.push_back(&clip);
    co_await *batch->reading;
}

Task<> Audio::Read(std::shared_ptr<Batch> batch) {
    co_await EndOfFrame();
    // Closes the batch. Later requests open a new one, and the list of clips stays in step with
    // the samples read for it.
    _batch = nullptr;
    std::future<std::vector<Samples>> files = std::async(std::launch::async, ReadAll, batch->clips);
    // Checks once per frame instead of blocking, because get would stop the game until all files
    // are read.
    while (files.wait_for(std::chrono::seconds(0)) != std::future_status::ready)
        co_await NextFrame();
    const std::vector<Samples> samples = files.get();
    for (std::size_t i = 0; i < samples.size(); ++i)
        Fill(*batch->clips[i], samples[i]);
}

float Audio::GetVolume(const std::string& group) const {
    const auto found = _volumes.find(group);
    return found == _volumes.end() ? 1 : found->second;
}

bool Audio::MakeRoomFor(AudioSource& source) {
    std::erase_if(
        _sounding, [](const Ref<AudioSource>& other) { return !other || !other->_voice; });
    std::erase_if(
        _fading, [](const FadingVoice& fading) { return fading.end <= Time::RealNow(); });
    // Fading voices still occupy the device, so they count too. They are the first to be given up,
    // from the oldest on.
    const auto isFull = [&] { return int(_sounding.size() + _fading.size()) >= GetDevice().GetVoiceCount(); };
    while (isFull() && !_fading.empty())
        _fading.erase(_fading.begin());
    if (isFull()) {
        // A higher number means less important. Among equals, max_element returns the first, which
        // is the oldest, as new sources are added at the end. With priorities 1, 3, 3 on a full
        // device, a new 2 replaces the first 3, and a new 4 is refused.
        const auto least = std::ranges::max_element(
            _sounding, {}, [](const Ref<AudioSource>& other) { return other->priority; });
        if ((*least)->priority < source.priority)
            return false;
        (*least)->_voice = nullptr;
        _sounding.erase(least);
    }
    _sounding.emplace_back(source);
    return true;
}

void Audio::FadeOut(std::unique_ptr<AudioVoice> voice) {
    voice->FadeOut();
    // Keeps the voice for at least 0.1 seconds of real time, unless MakeRoomFor needs its place
    // earlier.
    _fading.push_back({std::move(voice), Time::RealNow() + 0.1});
}

void Audio::StartSoon(AudioSource& source) {
    _starting.push_back(source);
    // Only the first source of a frame starts the task; the others just join the list.
    if (_starting.size() == 1)
        StartTogether();
}

Task<> Audio::StartTogether() {
    co_await EndOfFrame();
    std::vector<AudioVoice*> voices;
    // Empties the list, so that the next StartSoon starts a new task. Sources that were destroyed
    // or have lost their voice since are skipped.
    for (const Ref<AudioSource>& source : std::exchange(_starting, {}))
        if (source && source->_voice)
            voices.push_back(source->_voice.get());
    AudioVoice::StartAll(voices);
}

}
