/*
 * Checks a parsed value against a schema that is itself a Yaml tree. Fits tests the listed values
 * and then the type, and lists and records call it again for what they contain. A keyword that is
 * absent from the schema sets no limit. The checks only read both trees and answer yes or no,
 * without telling which part failed.
 */
#include "engine/core/Schema.h"

#include "engine/core/FromChars.h"

#include <algorithm>
#include <optional>

namespace engine {

namespace {

std::optional<double> ToNumber(const Yaml& value) {
    double number = 0;
    const char* end = value.text.data() + value.text.size();
    const auto result = FromChars(value.text.data(), end, number);
    // The whole text must be used up, so 12px is no number.
    return result.ec == std::errc() && result.ptr == end ? std::optional(number) : std::nullopt;
}

bool IsWithin(double value, const Yaml& schema, const char* least, const char* most) {
    const Yaml* minimum = schema.Find(least);
    const Yaml* maximum = schema.Find(most);
    // Both limits are inclusive: with a maximum of 10, 10 fits and 11 doesn't.
    return (!minimum || value >= ToNumber(*minimum)) && (!maximum || value <= ToNumber(*maximum));
}

// A whole number that is written like 5.0 or 5e0 doesn't fit, because it would be read as 0.
bool FitsNumber(const Yaml& value, const Yaml& schema, bool isWhole) {
    // A quoted "5" is a text and doesn't fit a number.
    const std::optional<double> number = value.isPlain ? ToNumber(value) : std::nullopt;
    return number && (!isWhole || value.text.find_first_not_of("-0123456789") == std::string::npos) &&
           IsWithin(*number, schema, "minimum", "maximum");
}

// A letter has at most four bytes. Bytes that don't begin one count too, as a text may consist only of them.
bool FitsText(const Yaml& value, const Yaml& schema) {
    const auto isFirstOfLetter = [](char byte) { return (byte & 0xC0) != 0x80; };
    const auto letters = double(std::ranges::count_if(value.text, isFirstOfLetter));
    // Two bytes that form one letter count as max(1, 0.5) = 1. Eight bytes that begin no letter
    // count as max(0, 2) = 2.
    return value.kind == Yaml::Kind::Text && !value.isPlain &&
           IsWithin(std::max(letters, double(value.text.size()) / 4), schema, "minLength", "maxLength");
}

bool FitsList(const Yaml& value, const Yaml& schema) {
    // One schema applies to each item. Without it, only the number of items is checked.
    const Yaml* item = schema.Find("items");
    return value.kind == Yaml::Kind::List &&
           IsWithin(double(value.items.size()), schema, "minItems", "maxItems") &&
           (!item ||
            std::ranges::all_of(value.items, [&](const Yaml& each) { return Schema::Fits(each, *item); }));
}

// If a name occurs twice, both values are checked.
bool FitsRecord(const Yaml& value, const Yaml& schema) {
    if (value.kind != Yaml::Kind::Map)
        return false;
    if (const Yaml* required = schema.Find("required"))
        for (const Yaml& name : required->items)
            if (!value.Find(name.text))
                return false;
    const Yaml* members = schema.Find("properties");
    // Names stand at even indexes with their values right after them, so the list must have an
    // even length, as JsonReader ensures. Names that the schema doesn't mention are accepted.
    for (std::size_t i = 0; members && i < value.items.size(); i += 2)
        if (const Yaml* member = members->Find(value.items[i].text);
            member && !Schema::Fits(value.items[i + 1], *member))
            return false;
    return true;
}

bool FitsType(const std::string& type, const Yaml& value, const Yaml& schema) {
    if (type == "object")
        return FitsRecord(value, schema);
    if (type == "array")
        return FitsList(value, schema);
    if (type == "string")
        return FitsText(value, schema);
    if (type == "boolean")
        return value.isPlain && (value.text == "true" || value.text == "false");
    // Types not named above are checked as numbers, and only integer demands a whole one.
    return FitsNumber(value, schema, type == "integer");
}

}

bool Schema::Fits(const Yaml& value, const Yaml& schema) {
    // Compares texts alone, so 1 and "1" both match; the type check below tells them apart.
    // Without a type, other keywords such as minimum have no effect.
    if (const Yaml* values = schema.Find("enum");
        values && !std::ranges::count(values->items, value.text, &Yaml::text))
        return false;
    const Yaml* type = schema.Find("type");
    return !type || FitsType(type->text, value, schema);
}

}
