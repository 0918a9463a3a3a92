/*
 * Decodes Ogg Vorbis files to 16-bit samples, or reads just their length. Both functions open the
 * file through Open, whose result closes it again, even on an exception.
 */
#include "engine/audio/OggFile.h"

#include <vorbis/vorbisfile.h>

#include <filesystem>
#include <memory>
#include <stdexcept>

namespace engine {

namespace {

using OpenOgg = std::unique_ptr<OggVorbis_File, decltype(&ov_clear)>;

// The returned pointer doesn't own the memory of ogg, it only calls ov_clear. So ogg must be
// declared before it and outlive it.
OpenOgg Open(OggVorbis_File& ogg, const std::filesystem::path& file) {
    if (ov_fopen(file.c_str(), &ogg) != 0)
        throw std::runtime_error("Cannot read the sound " + file.string());
    return {&ogg, &ov_clear};
}

}

Samples ReadOgg(const std::filesystem::path& file) {
    OggVorbis_File ogg;
    const OpenOgg closing = Open(ogg, file);
    Samples samples{ov_info(&ogg, -1)->channels, int(ov_info(&ogg, -1)->rate), {}};
    samples.values.resize(std::size_t(ov_pcm_total(&ogg, -1)) * std::size_t(samples.channels));
    std::size_t done = 0;
    // ov_read usually returns less than it is asked for, so it is called until the buffer is full.
    while (done < samples.values.size()) {
        const std::size_t left = (samples.values.size() - done) * sizeof(std::int16_t);
        const int want = int(std::min<std::size_t>(left, 1 << 16));
        const long got = ov_read(&ogg, reinterpret_cast<char*>(&samples.values[done]), want, 0,
                                 sizeof(std::int16_t), 1, nullptr);
        // 0 is the end and a negative number an error. Either way, the samples decoded so far are
        // kept.
        if (got <= 0)
            break;
        done += std::size_t(got) / sizeof(std::int16_t);
    }
    samples.values.resize(done);
    return samples;
}

float ReadOggSeconds(const std::filesystem::path& file) {
    OggVorbis_File ogg;
    const OpenOgg closing = Open(ogg, file);
    return float(ov_time_total(&ogg, -1));
}

}
