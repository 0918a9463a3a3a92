#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Reverses the order of the letters, for forms of other companies that draw Hebrew from left to right. The
/// game's own texts don't need this.
class TextRtlConverter {
public:
    static std::string SwitchRTL(std::string_view text);
};

}
