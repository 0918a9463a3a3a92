#pragma once

#include "engine/render/Drawable.h"

#include <memory>
#include <optional>
#include <string>

namespace engine {

struct AudioClip;
struct Samples;
class Texture;

/// Plays a video of content/videos/ with its sound, as large as fits into its area:
///
///     Video: {file: intro.webm}
class Video : public Drawable {
    FIELDS(Video, Drawable, file)

public:
    Video();
    ~Video() override;

    std::string file;

    /// Raised at the end of the video, or if it can't be played. The log says why it can't.
    Event<> OnEnded;

    void Play();
    void Stop();  ///< Stops the video without raising OnEnded.

    void Draw(const Brush& brush) override;
    Vec2 GetNaturalSize() override;
    void Fill(const Rect& area) override { _area = area; }

private:
    Task<> PlayToEnd();
    Task<> Show(std::string path);
    void PlaySound(const Samples& samples);

    std::optional<Task<>> _playing;
    std::unique_ptr<Texture> _picture;
    std::unique_ptr<AudioClip> _sound;
    Rect _area;
};

}
