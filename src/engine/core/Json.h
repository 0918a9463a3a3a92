#pragma once

#include "engine/core/JSONParser.h"
#include "engine/core/JSONSerializer.h"
#include "engine/core/Settings.h"

namespace engine {

/// Converts records with FIELDS to JSON and back, for the store and for other devices:
///
///     const std::string text = Json::Serialize(offers);
///     const auto offers = Json::Deserialize<std::vector<UpgradeCardInfo>>(text);
///
/// A field of type Yaml can have any value. Enumerations are written as numbers. Empty optionals, templates
/// and references are left out.
class Json {
public:
    template<typename T>
    static std::string Serialize(const T& value) {
        return ToText(Write(value));
    }

    /// Missing and wrong fields keep their defaults, but fractions in whole numbers and numbers beyond the
    /// limits become 0. Throws if the text is incomplete, or has an unknown name for an enumeration's value.
    template<typename T>
    static T Deserialize(std::string_view text) {
        T value{};
        Overwrite(value, text);
        return value;
    }

    /// Reads a value from JSON that was parsed into a Yaml before the type of the value was known.
    template<typename T>
    static T Deserialize(const Yaml& data) {
        T value{};
        Settings::Get().ReadMessage(&value, Type::Of<T>(), data);
        return value;
    }

    /// Sets the fields that the text contains and keeps the others. In inner records, the others are reset.
    template<typename T>
    static void Overwrite(T& value, std::string_view text) {
        Settings::Get().ReadMessage(&value, Type::Of<T>(), Parse(text));
    }

    static std::string ToText(const Yaml& value) { return JSONSerializer::Serialize(value); }
    static Yaml Parse(std::string_view text) { return JSONParser::Parse(text); }
};

}
