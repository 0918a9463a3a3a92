#pragma once

#include "engine/audio/OggFile.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

struct SwsContext;

namespace engine {

/// Takes a film apart into its pictures. Throws if the file is no film or breaks off.
class FilmReader {
public:
    explicit FilmReader(const std::string& file);
    ~FilmReader();

    int GetWidth() const { return _width; }
    int GetHeight() const { return _height; }

    /// Goes on to the next picture. False at the end.
    bool ReadNext();
    double GetTime() const { return _time; }       ///< When it is to be seen, in seconds.
    const std::vector<std::uint8_t>& GetPixels();  ///< Red, green, blue and opacity of each.

    /// The whole sound of a film; nothing if it is silent. Takes a while.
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
