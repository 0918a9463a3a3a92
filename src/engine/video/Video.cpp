/*
 * Plays a video as a task that runs over many frames. Play starts PlayToEnd, which runs Show and
 * raises OnEnded afterwards, whether Show finished or threw. Show loads the sound, then updates
 * _picture by the clock, and Draw paints whatever _picture holds at that moment.
 */
#include "engine/video/Video.h"

#include "engine/audio/AudioSource.h"
#include "engine/audio/AudioVoice.h"
#include "engine/core/Log.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/core/Wait.h"
#include "engine/Game.h"
#include "engine/render/Painter.h"
#include "engine/render/Texture.h"
#include "engine/video/VideoReader.h"

#include <filesystem>
#include <future>
#include <utility>

namespace engine {

COMPONENT(Video)

Video::Video() = default;
Video::~Video() = default;

void Video::Play() {
    // Otherwise an earlier run would go on beside the new one.
    Stop();
    _playing = PlayToEnd();
    Run(*_playing);
}

void Video::Stop() {
    if (_playing)
        _playing->Stop();
    if (const auto source = GetOwner().Find<AudioSource>())
        source->Stop();
}

// If the video can't be played, OnEnded is raised at once, so that nothing waits for it.
Task<> Video::PlayToEnd() {
    // Lets Play return before OnEnded can be raised, even if the file fails at once.
    co_await NextFrame();
    try {
        co_await Show(std::filesystem::path(Game::Get().content) / "videos" / file);
    } catch (const std::exception& error) {
        Log::Error("The video " + file + " cannot be played: " + error.what());
    }
    OnEnded();
}

// Reads the whole sound in the background first. Then decodes each picture when its time has come. Shows
// only the last one if several are due: otherwise slow devices would fall behind the sound.
Task<> Video::Show(std::string path) {
    std::future<Samples> sound = std::async(std::launch::async, VideoReader::ReadSound, path);
    while (sound.wait_for(std::chrono::seconds(0)) != std::future_status::ready)
        co_await NextFrame();
    // Throws here what ReadSound threw in its thread, so that PlayToEnd can log it.
    const Samples samples = sound.get();
    VideoReader reader(path);
    _picture = std::make_unique<Texture>(reader.GetWidth(), reader.GetHeight(), Texture::Format::Color);
    // Has to follow the creation of the texture, because GetNaturalSize is zero without it.
    AnnounceSize();
    PlaySound(samples);

    const double start = Time::RealNow();
    double before = -1;
    while (reader.ReadNext()) {
        while (Time::RealNow() - start < reader.GetTime())
            co_await NextFrame();
        // The time since the picture before serves as the length of this one. A picture at 2.00
        // after one at 1.96 lasts 0.04 seconds and is left out once the clock reaches 2.04.
        // Starting at -1 gives a first picture at 0 a whole second.
        const double length = reader.GetTime() - std::exchange(before, reader.GetTime());
        if (Time::RealNow() - start < reader.GetTime() + length)
            _picture->Update(0, 0, reader.GetWidth(), reader.GetHeight(), reader.GetPixels().data());
    }
    // If the sound is longer than the pictures, the last picture stays until the sound is over.
    while (Time::RealNow() - start < double(samples.GetSeconds()))
        co_await NextFrame();
}

void Video::PlaySound(const Samples& samples) {
    // Without sound or an open device, the pictures still play by the clock.
    if (samples.values.empty() || !Audio::Get().GetDevice().IsOpen())
        return;
    _sound = std::make_unique<AudioClip>();
    _sound->seconds = samples.GetSeconds();
    _sound->buffer = std::make_shared<AudioBuffer>(samples);
    AudioSource* source = GetOwner().Find<AudioSource>();
    (source ? *source : GetOwner().Add<AudioSource>()).Play(*_sound);
}

Vec2 Video::GetNaturalSize() {
    return _picture ? Vec2{float(_picture->GetWidth()), float(_picture->GetHeight())} : Vec2{};
}

void Video::Draw(const Brush& brush) {
    if (!_picture)
        return;
    const Vec2 size = GetNaturalSize();
    const Rect area = Brush::ToDrawing(_area);
    // The smaller ratio lets the whole picture fit. A picture of 1920 x 1080 in an area of 1000 x
    // 1000 is scaled by 0.52 to 1000 x 562.5, centred between two empty strips.
    const float scale = std::min(area.width / size.x, area.height / size.y);
    const Rect box = {area.GetCenter().x - size.x * scale / 2, area.GetCenter().y - size.y * scale / 2,
                      size.x * scale, size.y * scale};
    brush.painter.DrawQuad(*_picture, {0, 0, 1, 1}, box, brush.FromDrawing(), {.tint = color * brush.tint});
}

}
