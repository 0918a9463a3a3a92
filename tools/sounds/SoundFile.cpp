/*
 * Stores sounds as Ogg Vorbis files and reads them back. Write passes a sound through an Encoder
 * in blocks: samples become Vorbis packets, packets are collected into Ogg pages, and pages go to
 * the file. An empty block has to come last, since it ends the stream. The fingerprint of the
 * recipe travels in a comment tag, which ReadRecipe gets without decoding the audio.
 */
#include "tools/sounds/SoundFile.h"

#include "engine/audio/OggFile.h"

#include <vorbis/vorbisenc.h>
#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

namespace sounds {

namespace {

constexpr const char* RecipeTag = "RECIPE";

/// The Vorbis encoder with its settings.
class Encoder {
public:
    Encoder(const std::filesystem::path& file, int channels, double quality, const std::string& recipe)
        : _file(file, std::ios::binary) {
        vorbis_info_init(&_info);
        // Vorbis expects the quality from -0.1 to 1, hence the division by 10.
        if (vorbis_encode_init_vbr(&_info, channels, Rate, float(quality / 10)))
            throw std::runtime_error("Vorbis has no such quality");
        vorbis_comment_init(&_comment);
        vorbis_comment_add_tag(&_comment, RecipeTag, recipe.c_str());
        vorbis_analysis_init(&_state, &_info);
        vorbis_block_init(&_state, &_block);
        // Ogg streams often get a random serial number. A fixed one keeps the bytes of the file
        // reproducible.
        ogg_stream_init(&_stream, 1);
        std::array<ogg_packet, 3> headers;
        vorbis_analysis_headerout(&_state, &_comment, &headers[0], &headers[1], &headers[2]);
        for (ogg_packet& header : headers)
            ogg_stream_packetin(&_stream, &header);
        // Flushing ends the page after the headers, as Vorbis requires the audio to begin on a new
        // one.
        WritePages(ogg_stream_flush);
    }

    ~Encoder() {
        // Cleared in the reverse order of their creation, because the block refers to the state,
        // and the state to the info.
        ogg_stream_clear(&_stream);
        vorbis_block_clear(&_block);
        vorbis_dsp_clear(&_state);
        vorbis_comment_clear(&_comment);
        vorbis_info_clear(&_info);
    }

    // Encodes "count" samples. If "count" is 0, ends the sound.
    void Encode(const Stereo& signal, std::size_t start, std::size_t count) {
        if (count) {
            float** channels = vorbis_analysis_buffer(&_state, int(count));
            std::copy_n(&signal.left[start], count, channels[0]);
            if (_info.channels > 1)
                std::copy_n(&signal.right[start], count, channels[1]);
        }
        // A count of 0 tells Vorbis that the sound is over, so it releases the samples it still
        // holds.
        vorbis_analysis_wrote(&_state, int(count));
        ogg_packet packet;
        // One call can yield no block or several, as Vorbis waits for enough samples.
        while (vorbis_analysis_blockout(&_state, &_block) == 1) {
            vorbis_analysis(&_block, nullptr);
            vorbis_bitrate_addblock(&_block);
            while (vorbis_bitrate_flushpacket(&_state, &packet))
                ogg_stream_packetin(&_stream, &packet);
            // Takes only full pages. The flush at the end writes the last one, which is usually
            // not full.
            WritePages(ogg_stream_pageout);
        }
        if (!count)
            WritePages(ogg_stream_flush);
    }

    // A stream remembers earlier errors, so this also reports a file that couldn't be opened. Call
    // it after the last Encode.
    bool IsWritten() { return bool(_file.flush()); }

private:
    void WritePages(int (*take)(ogg_stream_state*, ogg_page*)) {
        ogg_page page;
        while (take(&_stream, &page)) {
            _file.write(reinterpret_cast<char*>(page.header), page.header_len);
            _file.write(reinterpret_cast<char*>(page.body), page.body_len);
        }
    }

    std::ofstream _file;
    vorbis_info _info;
    vorbis_comment _comment;
    vorbis_dsp_state _state;
    vorbis_block _block;
    ogg_stream_state _stream;
};

}

void Write(const std::filesystem::path& file, const Sound& sound, double quality, const std::string& recipe) {
    Encoder encoder(file, sound.channels, quality, recipe);
    constexpr std::size_t Block = 1024;
    // 2500 samples are written as 1024, 1024 and 452.
    for (std::size_t i = 0; i < sound.signal.GetSize(); i += Block)
        encoder.Encode(sound.signal, i, std::min(Block, sound.signal.GetSize() - i));
    encoder.Encode(sound.signal, 0, 0);
    if (!encoder.IsWritten())
        throw std::runtime_error("cannot write " + file.string());
}

Sound Read(const std::filesystem::path& file) {
    const engine::Samples samples = engine::ReadOgg(file);
    Sound sound;
    sound.channels = samples.channels;
    sound.signal.Resize(samples.GetFrameCount());
    for (std::size_t i = 0; i < sound.signal.GetSize(); ++i) {
        const std::int16_t* frame = &samples.values[i * std::size_t(samples.channels)];
        sound.signal.left[i] = float(frame[0]) / 32768;
        // In a file with one channel this is the same value as on the left, so both buffers are
        // filled. isLoop isn't stored in the file and stays false.
        sound.signal.right[i] = float(frame[samples.channels - 1]) / 32768;
    }
    return sound;
}

std::string ReadRecipe(const std::filesystem::path& file) {
    OggVorbis_File ogg;
    if (ov_fopen(file.c_str(), &ogg) != 0)
        return {};
    const char* recipe = vorbis_comment_query(ov_comment(&ogg, -1), RecipeTag, 0);
    // The text belongs to the open file, so it is copied before ov_clear frees it. A file without
    // the tag gives an empty text.
    const std::string copy = recipe ? recipe : "";
    ov_clear(&ogg);
    return copy;
}

}
