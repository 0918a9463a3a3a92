#pragma once

#include "engine/render/Drawable.h"

#include <memory>
#include <optional>
#include <string>

namespace engine {

struct AudioClip;
struct Samples;
class Texture;

/// Shows a film of content/videos/ with its sound, as large as there is room:
///
///     Video: {file: intro.webm}
class Video : public Drawable {
    FIELDS(Video, Drawable, file)

public:
    Video();
    ~Video() override;

    std::string file;

    /// The film is over, or cannot be shown; then the log says why.
    Event<> OnEnded;

    void Play();
    void Stop();  ///< Without OnEnded.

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
