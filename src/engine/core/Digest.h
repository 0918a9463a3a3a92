#pragma once

#include <string>
#include <string_view>

namespace engine {

enum class DigestKind { Md5, Sha1, Sha256 };

/// Returns the MD5, SHA-1 or SHA-256 hash of a text as hexadecimal digits.
std::string GetDigest(DigestKind kind, std::string_view text);
std::string GetDigestBytes(DigestKind kind, std::string_view text);  ///< Returns the hash of a text as bytes.

/// Returns the HMAC-SHA256 of a text as Base64. Receivers who have the same key can check that the sender has
/// it too.
std::string Sign(std::string_view text, std::string_view key);

}
