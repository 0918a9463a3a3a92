#pragma once

#include "engine/core/Digest.h"

namespace Modules::General::Utilities {

/// Digests of texts or bytes. A salt is added to their end: it hides an id that would tell too much, but
/// keeps no secret.
class HashUtilities {
public:
    static std::string Md5Hash(std::string_view data, std::string_view salt = {});
    static std::string Sha1Hash(std::string_view data, std::string_view salt = {});
    static std::string Hash(std::string_view data, std::string_view salt, engine::DigestKind algorithm);

    /// A signature: only who knows the key can make it.
    static std::string SHA256HMAC(std::string_view text, std::string_view key);
};

}

namespace GameFlow {
using Modules::General::Utilities::HashUtilities;
}
