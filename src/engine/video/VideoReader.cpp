/*
 * Decodes video files with FFmpeg. A Track opens one stream of a file and hands out its decoded
 * frames one by one. VideoReader keeps a Track for the pictures and converts the current frame to
 * RGBA on request, whereas ReadSound uses a Track of its own and collects the whole sound in
 * memory. Errors of FFmpeg become exceptions in Check, so callers see either a result or a throw.
 */
#include "engine/video/VideoReader.h"

#include "engine/audio/AudioDevice.h"

#include <stdexcept>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libavutil/channel_layout.h>
#include <libswresample/swresample.h>
#include <libswscale/swscale.h>
}

namespace engine {

namespace {

// Pixels. A file that claims to be larger could fill the memory.
constexpr int LargestVideoSide = 4096;
constexpr float LongestSound = 600;  // Seconds. The rest is left out.

// FFmpeg's free functions take the address of a pointer in order to clear it, so unique_ptr needs
// these small adapters.
struct FreeConverter {
    void operator()(SwrContext* converter) const { swr_free(&converter); }
};
struct FreeFrame {
    void operator()(AVFrame* frame) const { av_frame_free(&frame); }
};

// FFmpeg reports errors as negative numbers; zero and above mean success, and may carry a value
// such as a stream index.
void Check(int result, const char* what) {
    if (result >= 0)
        return;
    char reason[AV_ERROR_MAX_STRING_SIZE];
    av_strerror(result, reason, sizeof reason);
    throw std::runtime_error(std::string(what) + ": " + reason);
}

}

/// The pictures or the sound of a video file, decoded piece by piece.
class VideoReader::Track {
public:
    Track(const std::string& file, AVMediaType type) {
        av_log_set_level(AV_LOG_QUIET);
        try {
            // If a constructor throws, the destructor doesn't run, so whatever Open has got so far
            // must be released here.
            Open(file, type);
        } catch (...) {
            Close();
            throw;
        }
    }
    Track(const Track&) = delete;
    ~Track() { Close(); }

    /// Whether the file contains this track: a video may have no sound.
    bool Exists() const { return _codec; }
    // Call this only if Exists() is true, as there is no codec otherwise.
    const AVCodecContext& GetCodec() const { return *_codec; }
    const AVFrame& GetFrame() const { return *_frame; }
    // Timestamps count in units of the stream's time base: with a base of 1/1000, a timestamp of
    // 2500 gives 2.5 seconds.
    double GetTime() const {
        return double(_frame->best_effort_timestamp) * av_q2d(_file->streams[_stream]->time_base);
    }

    /// Decodes the next picture or piece of sound into the frame. Returns false at the end.
    bool ReadNext() {
        for (;;) {
            // One packet may yield no frame or several. So the decoder is asked for a frame first,
            // and gets another packet only when it answers EAGAIN.
            const int result = avcodec_receive_frame(_codec, _frame);
            if (result == AVERROR_EOF)
                return false;
            if (result != AVERROR(EAGAIN)) {
                Check(result, "Cannot decode it");
                return true;
            }
            SendNextPacket();
        }
    }

private:
    void Open(const std::string& file, AVMediaType type) {
        Check(avformat_open_input(&_file, file.c_str(), nullptr, nullptr), "Cannot open it");
        Check(avformat_find_stream_info(_file, nullptr), "It is no video");
        const AVCodec* decoder = nullptr;
        _stream = av_find_best_stream(_file, type, -1, -1, &decoder, 0);
        // A missing stream is no error here: _codec stays null and Exists() returns false. A
        // stream without a decoder has another error code and throws below.
        if (_stream == AVERROR_STREAM_NOT_FOUND)
            return;
        Check(_stream, "There is no decoder for it");
        _codec = avcodec_alloc_context3(decoder);
        Check(avcodec_parameters_to_context(_codec, _file->streams[_stream]->codecpar), "Cannot decode it");
        Check(avcodec_open2(_codec, decoder, nullptr), "Cannot decode it");
    }

    // Also works after an Open that got only halfway, since these functions accept null pointers.
    void Close() {
        av_packet_free(&_packet);
        av_frame_free(&_frame);
        avcodec_free_context(&_codec);
        avformat_close_input(&_file);
    }

    // At the end of the file, an empty packet makes the decoder return the pieces that it still holds.
    void SendNextPacket() {
        int result = 0;
        do {
            // Releases the data of the packet before, which av_read_frame would otherwise
            // overwrite and leak.
            av_packet_unref(_packet);
            result = av_read_frame(_file, _packet);
        } while (result >= 0 && _packet->stream_index != _stream);
        // The end of the file is expected, so it isn't thrown but passed on to the decoder as a
        // null packet.
        if (result != AVERROR_EOF)
            Check(result, "It ends too early");
        Check(avcodec_send_packet(_codec, result >= 0 ? _packet : nullptr), "Cannot decode it");
    }

    AVFormatContext* _file = nullptr;
    AVCodecContext* _codec = nullptr;
    AVPacket* _packet = av_packet_alloc();
    AVFrame* _frame = av_frame_alloc();
    int _stream = 0;
};

VideoReader::VideoReader(const std::string& file)
    : _track(std::make_unique<Track>(file, AVMEDIA_TYPE_VIDEO)) {
    if (!_track->Exists())
        throw std::runtime_error("It has no pictures");
    _width = _track->GetCodec().width;
    _height = _track->GetCodec().height;
    // Checked before the buffer is allocated. At the largest size allowed, it takes 4096 x 4096 x
    // 4 bytes, which is 64 MiB.
    if (_width < 1 || _height < 1 || _width > LargestVideoSide || _height > LargestVideoSide)
        throw std::runtime_error("Its pictures have an impossible size");
    _pixels.resize(std::size_t(_width) * std::size_t(_height) * 4);
}

VideoReader::~VideoReader() {
    // The scaler is a plain pointer and must be freed by hand. It is still null if GetPixels was
    // never called, which is allowed.
    sws_freeContext(_scaler);
}

// Converts no pixels, so a picture that the caller skips costs only its decoding.
bool VideoReader::ReadNext() {
    if (!_track->ReadNext())
        return false;
    _time = _track->GetTime();
    return true;
}

// Converts the frame of the last successful ReadNext into _pixels. The next call overwrites the
// same buffer.
const std::vector<std::uint8_t>& VideoReader::GetPixels() {
    const AVFrame& frame = _track->GetFrame();
    // Reuses the scaler while size and format of the frames stay the same. If they change within
    // the stream, it is made anew, and the result still has the size that the constructor found.
    _scaler = sws_getCachedContext(_scaler, frame.width, frame.height, AVPixelFormat(frame.format), _width,
                                   _height, AV_PIX_FMT_RGBA, SWS_FAST_BILINEAR, nullptr, nullptr, nullptr);
    std::uint8_t* const planes[] = {_pixels.data()};
    // RGBA lies in a single plane, with four bytes for each pixel of a line.
    const int lineSizes[] = {_width * 4};
    sws_scale(_scaler, frame.data, frame.linesize, 0, frame.height, planes, lineSizes);
    return _pixels;
}

Samples VideoReader::ReadSound(const std::string& file) {
    Samples samples{.channels = 2, .rate = AudioDevice::Rate, .values = {}};
    Track track(file, AVMEDIA_TYPE_AUDIO);
    if (!track.Exists())
        return samples;
    // Gets no settings here: swr_convert_frame configures it from the first pair of frames.
    std::unique_ptr<SwrContext, FreeConverter> converter(swr_alloc());
    const auto add = [&](const AVFrame* frame) {
        const std::unique_ptr<AVFrame, FreeFrame> converted(av_frame_alloc());
        // These three fields tell the converter what to produce: stereo at the rate of the device,
        // as 16-bit values with left and right in turn.
        converted->ch_layout = AV_CHANNEL_LAYOUT_STEREO;
        converted->sample_rate = samples.rate;
        converted->format = AV_SAMPLE_FMT_S16;
        Check(swr_convert_frame(converter.get(), converted.get(), frame), "Its sound cannot be converted");
        const auto values = reinterpret_cast<const std::int16_t*>(converted->data[0]);
        // nb_samples counts for each channel, so 1024 samples in stereo are 2048 values.
        samples.values.insert(samples.values.end(), values,
                              values + converted->nb_samples * samples.channels);
    };
    // Pieces are added whole, so the sound may run slightly past the limit.
    while (track.ReadNext() && samples.GetSeconds() < LongestSound)
        add(&track.GetFrame());
    add(nullptr);  // Adds the samples that the converter still holds.
    return samples;
}

}
