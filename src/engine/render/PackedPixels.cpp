/*
 * Stores pixels as two 32-bit numbers, in the byte order of the machine, followed by one block of
 * zstd data. The reader checks the header before it allocates the pixels, and the unpacked length
 * afterwards. Each of its checks ends in empty pixels, not in an exception.
 */
#include "engine/render/PackedPixels.h"

#include <array>
#include <filesystem>
#include <fstream>
#include <zstd.h>

namespace engine {

namespace {

constexpr std::int32_t LargestSide = 16384;
constexpr int Level = 3;

}

// The file consists of width, height and the compressed pixels.
Pixels ReadPacked(const std::filesystem::path& file) {
    std::ifstream stream(file, std::ios::binary);
    std::array<std::int32_t, 2> size{};
    stream.read(reinterpret_cast<char*>(size.data()), sizeof size);
    std::error_code error;
    const std::uintmax_t length = std::filesystem::file_size(file, error);
    // A file shorter than the header fails here too, so the subtraction below can't wrap around.
    if (!stream || error)
        return {};
    std::vector<char> packed(length - sizeof size);
    stream.read(packed.data(), std::streamsize(packed.size()));
    const auto [width, height] = size;
    if (width < 1 || width > LargestSide || height < 1 || height > LargestSide)
        return {};
    Pixels pixels{width, height, std::vector<std::uint8_t>(std::size_t(width) * height * 4)};
    const std::size_t unpacked =
        ZSTD_decompress(pixels.data.data(), pixels.data.size(), packed.data(), packed.size());
    // Zstd returns errors as huge sizes, so this one comparison finds both damaged data and a
    // wrong length.
    if (unpacked != pixels.data.size())
        return {};
    return pixels;
}

bool WritePacked(const Pixels& pixels, const std::filesystem::path& file) {
    std::vector<char> packed(ZSTD_compressBound(pixels.data.size()));
    packed.resize(ZSTD_compress(packed.data(), packed.size(), pixels.data.data(), pixels.data.size(), Level));
    std::ofstream stream(file, std::ios::binary);
    const std::array<std::int32_t, 2> size{pixels.width, pixels.height};
    stream.write(reinterpret_cast<const char*>(size.data()), sizeof size);
    stream.write(packed.data(), std::streamsize(packed.size()));
    // Flushing here lets a full disk show in the result; the destructor would hide it.
    return bool(stream.flush());
}

}
