#pragma once

#include <string>
#include <string_view>

namespace engine {

enum class DigestKind { Md5, Sha1, Sha256 };

/// A short number that belongs to a text: two hexadecimal digits for each of its bytes.
std::string GetDigest(DigestKind kind, std::string_view text);
std::string GetDigestBytes(DigestKind kind, std::string_view text);  ///< The bytes themselves.

/// Proves to who has the same key that the text comes from here: an HMAC with SHA-256, as Base64.
std::string Sign(std::string_view text, std::string_view key);

}
