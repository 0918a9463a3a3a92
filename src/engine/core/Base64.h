#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Convert bytes to Base64 and back. FromBase64 returns an empty string if the text isn't valid Base64.
std::string ToBase64(std::string_view bytes);
std::string FromBase64(std::string_view text);

}
