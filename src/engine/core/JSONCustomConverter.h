#pragma once

#include <optional>

namespace engine {

class Data;
struct Yaml;

/// How values of a class are written in files and messages, if not as a record of fields: a specialisation
/// with two functions. If Deserialize returns nothing, the value stays as it is:
///
///     template<>
///     struct engine::JSONCustomConverter<DateTime> {
///         static Yaml Serialize(const DateTime& value);
///         static std::optional<DateTime> Deserialize(const Data& data);
///     };
template<typename T>
struct JSONCustomConverter {};

template<typename T>
concept HasConverter = requires(const T& value) {
    JSONCustomConverter<T>::Serialize(value);
};

}
