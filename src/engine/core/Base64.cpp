/*
 * Wraps OpenSSL's block functions for Base64, sizing each buffer beforehand and cutting decoded
 * bytes to their real length.
 */
#include "engine/core/Base64.h"

#include <algorithm>
#include <openssl/evp.h>

namespace engine {

std::string ToBase64(std::string_view bytes) {
    // Each started group of three bytes takes four characters: 4 bytes give (4 + 2) / 3 * 4 = 8.
    std::string text((bytes.size() + 2) / 3 * 4, '\0');
    EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                    reinterpret_cast<const unsigned char*>(bytes.data()), int(bytes.size()));
    return text;
}

std::string FromBase64(std::string_view text) {
    std::string bytes(text.size() / 4 * 3, '\0');
    const int size = EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                                     reinterpret_cast<const unsigned char*>(text.data()), int(text.size()));
    // "QQ==" decodes to 3 bytes with 2 filled, which leaves 1.
    const std::size_t filled = text.size() - std::min(text.find_last_not_of('=') + 1, text.size());
    // The decoded size has to be corrected: EVP_DecodeBlock turns each "=" at the end into a zero byte.
    bytes.resize(size < 0 || filled > 2 ? 0 : std::size_t(size) - filled);
    return bytes;
}

}
