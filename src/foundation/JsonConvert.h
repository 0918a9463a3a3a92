#pragma once

#include "engine/core/Json.h"

namespace GameFlow {

/// Turns records with FIELDS into JSON and back, as the servers of the game write them:
///
///     const std::string request = JsonConvert::SerializeObject(friends);
///     const auto account = JsonConvert::DeserializeObject<AccountInfo>(answer);
class JsonConvert {
public:
    template<typename T>
    static std::string SerializeObject(const T& serialize) {
        return engine::Json::Serialize(serialize);
    }
    template<typename T>
    static T DeserializeObject(std::string_view serialize) {
        return engine::Json::Deserialize<T>(serialize);
    }
};

}
