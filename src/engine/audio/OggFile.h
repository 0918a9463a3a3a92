#pragma once

#include <cstdint>
#include <filesystem>
#include <vector>

namespace engine {

/// The decoded content of a sound file. The samples of all channels alternate; one of each makes a frame.
struct Samples {
    int channels = 1;
    int rate = 44100;
    std::vector<std::int16_t> values;

    std::size_t GetFrameCount() const { return values.size() / std::size_t(channels); }
    float GetSeconds() const { return float(GetFrameCount()) / float(rate); }
};

/// Reads a whole Ogg Vorbis file. Throws if it can't be opened.
Samples ReadOgg(const std::filesystem::path& file);

/// Returns the length of an Ogg Vorbis file in seconds, without decoding it.
float ReadOggSeconds(const std::filesystem::path& file);

}
