#pragma once

#include "engine/audio/OggFile.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

struct SwsContext;

namespace engine {

/// Reads the pictures and the sound of a video file. Throws if the file is no video or ends too early.
class VideoReader {
public:
    explicit VideoReader(const std::string& file);
    ~VideoReader();

    int GetWidth() const { return _width; }
    int GetHeight() const { return _height; }

    /// Reads the next picture. Returns false at the end of the video.
    bool ReadNext();
    double GetTime() const { return _time; }  ///< When to show the picture, in seconds.
    /// Four bytes for each pixel: red, green, blue and alpha.
    const std::vector<std::uint8_t>& GetPixels();

    /// Returns no samples if the video is silent. Takes a while.
    static Samples ReadSound(const std::string& file);

private:
    class Track;

    std::unique_ptr<Track> _track;
    SwsContext* _scaler = nullptr;
    std::vector<std::uint8_t> _pixels;
    int _width = 0;
    int _height = 0;
    double _time = 0;
};

}
