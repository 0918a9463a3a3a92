#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Any bytes as a text of letters, digits, "+", "/" and "=", and back. What is no such text gives nothing.
std::string ToBase64(std::string_view bytes);
std::string FromBase64(std::string_view text);

}
