#pragma once

#include <cstdint>
#include <filesystem>
#include <vector>

namespace engine {

/// The content of a sound file: one number for each channel of each frame, one after the other.
struct Samples {
    int channels = 1;
    int rate = 44100;
    std::vector<std::int16_t> values;

    std::size_t GetFrameCount() const { return values.size() / std::size_t(channels); }
    float GetSeconds() const { return float(GetFrameCount()) / float(rate); }
};

/// Reads a whole Ogg Vorbis file. Throws if it cannot be read.
Samples ReadOgg(const std::filesystem::path& file);

/// How long a file lasts, without reading all of it.
float ReadOggSeconds(const std::filesystem::path& file);

}
