#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

class HashUtilities {
public:
    /// The SHA-1 digest of both texts together, as 40 hexadecimal digits. It hides an id that would tell too
    /// much, but keeps no secret.
    static std::string Sha1Hash(std::string_view text, std::string_view salt);
};

}
