#include "engine/core/Base64.h"

#include <cstdint>

extern "C" {
#include <libavutil/base64.h>
}

namespace engine {

std::string ToBase64(std::string_view bytes) {
    std::string text(AV_BASE64_SIZE(bytes.size()), '\0');
    av_base64_encode(text.data(), int(text.size()), reinterpret_cast<const std::uint8_t*>(bytes.data()),
                     int(bytes.size()));
    text.pop_back();  // It ends with a zero.
    return text;
}

std::string FromBase64(std::string_view text) {
    std::string bytes(AV_BASE64_DECODE_SIZE(text.size()), '\0');
    const int size = av_base64_decode(reinterpret_cast<std::uint8_t*>(bytes.data()),
                                      std::string(text).c_str(), int(bytes.size()));
    bytes.resize(size < 0 ? 0 : std::size_t(size));
    return bytes;
}

}
