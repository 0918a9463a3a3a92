#pragma once

#include "engine/core/JSONParser.h"
#include "engine/core/JSONSerializer.h"
#include "engine/core/Settings.h"

namespace engine {

/// Writes records with FIELDS as texts, for the store and for other phones:
///
///     const std::string text = Json::Serialize(offers);
///     const auto offers = Json::Deserialize<std::vector<UpgradeCardInfo>>(text);
///
/// A field of type Yaml takes a value of any kind.
/// Enumerations become numbers, and what holds nothing is left out.
class Json {
public:
    template<typename T>
    static std::string Serialize(const T& value) {
        return ToText(Write(value));
    }

    /// What the text leaves out, or gets wrong, keeps its default. Throws if the text breaks off.
    template<typename T>
    static T Deserialize(std::string_view text) {
        T value{};
        Overwrite(value, text);
        return value;
    }

    /// The same from a value that was read as a Yaml, because its type was not known then.
    template<typename T>
    static T Deserialize(const Yaml& data) {
        T value{};
        Settings::Get().ReadMessage(&value, Type::Of<T>(), data);
        return value;
    }

    /// Changes what the text names, and keeps the rest.
    template<typename T>
    static void Overwrite(T& value, std::string_view text) {
        Settings::Get().ReadMessage(&value, Type::Of<T>(), Parse(text));
    }

    static std::string ToText(const Yaml& value) { return JSONSerializer::Serialize(value); }
    static Yaml Parse(std::string_view text) { return JSONParser::Parse(text); }
};

}
