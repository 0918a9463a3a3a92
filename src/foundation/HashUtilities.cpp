/*
 * Joins data and salt for the engine's digest functions. Md5Hash and Sha1Hash only choose the
 * algorithm for Hash.
 */
#include "foundation/HashUtilities.h"

namespace Modules::General::Utilities {

using engine::DigestKind;

std::string HashUtilities::Md5Hash(std::string_view data, std::string_view salt) {
    return Hash(data, salt, DigestKind::Md5);
}

std::string HashUtilities::Sha1Hash(std::string_view data, std::string_view salt) {
    return Hash(data, salt, DigestKind::Sha1);
}

std::string HashUtilities::Hash(std::string_view data, std::string_view salt, DigestKind algorithm) {
    // Nothing separates the two parts: "ab" with salt "c" gives the hash of "abc".
    return engine::GetDigest(algorithm, std::string(data).append(salt));
}

std::string HashUtilities::SHA256HMAC(std::string_view text, std::string_view key) {
    return engine::Sign(text, key);
}

}
