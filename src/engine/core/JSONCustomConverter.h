#pragma once

#include <optional>

namespace engine {

class Data;
struct Yaml;

/// How values of a class look in files, stored texts and messages, if not like a record of its fields. A
/// converter is a specialisation with two functions; a value that it cannot read changes nothing:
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
