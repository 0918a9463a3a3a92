#pragma once

#include "engine/core/Digest.h"

namespace Modules::General::Utilities {

/// Hashes of texts or bytes, in hexadecimal. A salt is added to the end of the data: it makes an id
/// unrecognisable, but isn't strong enough to protect a secret.
class HashUtilities {
public:
    static std::string Md5Hash(std::string_view data, std::string_view salt = {});
    static std::string Sha1Hash(std::string_view data, std::string_view salt = {});
    static std::string Hash(std::string_view data, std::string_view salt, engine::DigestKind algorithm);

    /// Returns a signature of the text, which can only be made by somebody who knows the key.
    static std::string SHA256HMAC(std::string_view text, std::string_view key);
};

}

namespace GameFlow {
using Modules::General::Utilities::HashUtilities;
}
