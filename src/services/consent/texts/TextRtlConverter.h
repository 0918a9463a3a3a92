#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Turns Hebrew around for whoever draws letters one after the other from left to right, as forms of other
/// companies may do. Our own texts put themselves in order.
class TextRtlConverter {
public:
    static std::string SwitchRTL(std::string_view text);
};

}
