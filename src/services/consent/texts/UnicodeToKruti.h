#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Writes Hindi for the fonts of the Kruti Dev family, which have its signs in the places of Latin letters.
class UnicodeToKruti {
public:
    static std::string Convert(std::string_view unicode);
};

}
