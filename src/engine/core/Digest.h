#pragma once

#include <string>
#include <string_view>

namespace engine {

enum class DigestKind { Md5, Sha1, Sha256 };

/// Return the hash of a text as hexadecimal digits or as bytes.
std::string GetDigest(DigestKind kind, std::string_view text);
std::string GetDigestBytes(DigestKind kind, std::string_view text);

/// The HMAC-SHA256 of a text as Base64. With the same key, receivers can check that the sender has it too.
std::string Sign(std::string_view text, std::string_view key);

}
