/*
 * Turns C++ type names into dotted ones by cutting them at angle brackets and commas and
 * translating each piece. A type_index is demangled first, and then takes the same path as a name
 * given as text.
 */
#include "foundation/events/TypeNameHelper.h"

#include <algorithm>
#include <cxxabi.h>
#include <map>
#include <memory>

namespace Modules::Trellis {

namespace {

// Compilers spell some types differently, so a type can have several keys. A piece has to match a
// whole key: "const unsigned int" isn't found.
const std::map<std::string_view, std::string_view> BuiltInTypeNames = {
    {"unsigned char", "byte"},
    {"signed char", "sbyte"},
    {"short int", "short"},
    {"short unsigned int", "ushort"},
    {"unsigned short", "ushort"},
    {"unsigned int", "uint"},
    {"long int", "long"},
    {"long unsigned int", "ulong"},
    {"unsigned long", "ulong"},
    {"long long int", "long"},
    {"long long", "long"},
    {"long long unsigned int", "ulong"},
    {"unsigned long long", "ulong"},
    {"std::__cxx11::basic_string<char>", "string"},
    {"std::string", "string"},
};

std::string GetCppName(std::type_index type) {
    // __cxa_demangle allocates with malloc, hence std::free. It returns null on failure, and then
    // the mangled name is used.
    const std::unique_ptr<char, decltype(&std::free)> name(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), &std::free);
    return name ? name.get() : type.name();
}

std::string GetWordName(std::string_view word, bool fullName) {
    if (const std::size_t bracket = word.find('['); bracket != std::string_view::npos) {
        std::string name = GetWordName(word.substr(0, bracket), fullName);
        // Lengths are dropped but dimensions kept: "unsigned int [2][3]" becomes "uint[][]".
        for (std::ptrdiff_t depth = std::ranges::count(word, '['); depth > 0; --depth)
            name += "[]";
        return name;
    }
    while (word.starts_with(' '))
        word.remove_prefix(1);
    while (word.ends_with(' '))
        word.remove_suffix(1);
    if (const auto known = BuiltInTypeNames.find(word); known != BuiltInTypeNames.end())
        return std::string(known->second);
    if (!fullName)
        return std::string(engine::ShortName(word));
    std::string name(word);
    for (std::size_t colons = 0; (colons = name.find("::")) != std::string::npos;)
        name.replace(colons, 2, ".");
    return name;
}

}

std::string TypeNameHelper::GetTypeDisplayName(std::type_index type, bool fullName) {
    static const std::string text = GetCppName(typeid(std::string));
    std::string cppName = GetCppName(type);
    // Otherwise the string's template arguments would be cut apart and shown as types of their
    // own.
    for (std::size_t found = 0; (found = cppName.find(text)) != std::string::npos;)
        cppName.replace(found, text.size(), "std::string");
    return GetTypeDisplayName(std::string_view(cppName), fullName);
}

std::string TypeNameHelper::GetTypeDisplayName(std::string_view cppName, bool fullName) {
    const std::string_view text = "std::__cxx11::basic_string<char>";
    std::string name;
    while (!cppName.empty()) {
        // This spelling contains brackets itself, so it is taken whole to match its key. For the
        // last piece end is npos, which the min below limits to the remaining length.
        const std::size_t end = cppName.starts_with(text) ? text.size() : cppName.find_first_of("<>,");
        name += GetWordName(cppName.substr(0, end), fullName);
        cppName.remove_prefix(std::min(end, cppName.size()));
        // Copies the separators up to the next piece, without their spaces:
        // "Map<std::string,unsigned int>" gives "Map<string, uint>".
        for (; !cppName.empty() && std::string_view("<>, ").find(cppName.front()) != std::string_view::npos;
             cppName.remove_prefix(1))
            if (cppName.front() != ' ')
                name += cppName.front() == ',' ? ", " : std::string(1, cppName.front());
    }
    return name;
}

}
