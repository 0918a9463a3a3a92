#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Converts Hindi for fonts of the Kruti Dev family, which have Hindi signs in the places of Latin letters.
class UnicodeToKruti {
public:
    static std::string Convert(std::string_view unicode);
};

}
