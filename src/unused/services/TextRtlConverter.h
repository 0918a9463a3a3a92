#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Reverses the order of the letters, for forms of other companies that draw Hebrew from left to right.
class TextRtlConverter {
public:
    static std::string SwitchRTL(std::string_view text);
};

}
