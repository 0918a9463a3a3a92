#include "online/KorvaneEncoder.h"

#include "foundation/JsonConvert.h"

namespace GameFlow {

std::string KorvaneEncoder::Encode(const std::vector<engine::Yaml>& values) {
    return JsonConvert::SerializeObject(values);
}

std::vector<engine::Yaml> KorvaneEncoder::Decode(std::string_view text) {
    return JsonConvert::DeserializeObject<std::vector<engine::Yaml>>(text);
}

}
