#pragma once

#include <charconv>
#include <type_traits>

namespace engine {

std::from_chars_result ReadFraction(const char* begin, const char* end, float& number);
std::from_chars_result ReadFraction(const char* begin, const char* end, double& number);

/// Like std::from_chars, but reads numbers like 1.5 with libc++, too. The standard library of phones can't do
/// that before version 20.
template<typename Number>
std::from_chars_result FromChars(const char* begin, const char* end, Number& number) {
#ifdef _LIBCPP_VERSION
    if constexpr (std::is_floating_point_v<Number>)
        return ReadFraction(begin, end, number);
    else
#endif
        return std::from_chars(begin, end, number);
}

}
