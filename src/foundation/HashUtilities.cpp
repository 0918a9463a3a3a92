#include "foundation/HashUtilities.h"

#include <array>
#include <bit>
#include <cstdint>
#include <cstdio>

namespace GameFlow {

namespace {

using State = std::array<std::uint32_t, 5>;

constexpr std::size_t BlockSize = 64;

/// Ends the text with a single bit, zeros and its length in bits, so that it consists of whole blocks.
std::string Pad(std::string text) {
    const std::uint64_t bits = text.size() * 8;
    text += '\x80';
    while (text.size() % BlockSize != BlockSize - sizeof bits)
        text += '\0';
    for (int shift = 56; shift >= 0; shift -= 8)
        text += char(bits >> shift);
    return text;
}

std::array<std::uint32_t, 80> Expand(const char* block) {
    std::array<std::uint32_t, 80> words = {};
    for (std::size_t i = 0; i < BlockSize; ++i)
        words[i / 4] = words[i / 4] << 8 | std::uint8_t(block[i]);
    for (std::size_t i = 16; i < words.size(); ++i)
        words[i] = std::rotl(words[i - 3] ^ words[i - 8] ^ words[i - 14] ^ words[i - 16], 1);
    return words;
}

void AddBlock(State& state, const char* block) {
    auto [a, b, c, d, e] = state;
    const auto words = Expand(block);
    for (std::size_t i = 0; i < words.size(); ++i) {
        const std::uint32_t mixed = i < 20   ? ((b & c) | (~b & d)) + 0x5A827999
                                    : i < 40 ? (b ^ c ^ d) + 0x6ED9EBA1
                                    : i < 60 ? ((b & c) | (b & d) | (c & d)) + 0x8F1BBCDC
                                             : (b ^ c ^ d) + 0xCA62C1D6;
        const std::uint32_t next = std::rotl(a, 5) + mixed + e + words[i];
        e = d;
        d = c;
        c = std::rotl(b, 30);
        b = a;
        a = next;
    }
    const State change = {a, b, c, d, e};
    for (std::size_t i = 0; i < state.size(); ++i)
        state[i] += change[i];
}

}

std::string HashUtilities::Sha1Hash(std::string_view text, std::string_view salt) {
    const std::string padded = Pad(std::string(text) + std::string(salt));
    State state = {0x67452301, 0xEFCDAB89, 0x98BADCFE, 0x10325476, 0xC3D2E1F0};
    for (std::size_t start = 0; start < padded.size(); start += BlockSize)
        AddBlock(state, &padded[start]);

    char digits[41];
    std::snprintf(digits, sizeof digits, "%08x%08x%08x%08x%08x", state[0], state[1], state[2], state[3],
                  state[4]);
    return digits;
}

}
