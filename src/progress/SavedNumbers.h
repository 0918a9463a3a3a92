#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace GameFlow {

// Read and store several whole numbers under one key, as "3;7;9". A part that is not a number is read as 0.
std::vector<int> GetSavedNumbers(std::string_view key);
void SetSavedNumbers(std::string_view key, const std::vector<int>& numbers);

/// Read and store a list of enumeration values, such as types of tanks, as numbers under one key.
template<typename Enum>
std::vector<Enum> GetSavedKinds(std::string_view key) {
    std::vector<Enum> kinds;
    for (const int number : GetSavedNumbers(key))
        kinds.push_back(Enum(number));
    return kinds;
}

template<typename Enum>
void SetSavedKinds(std::string_view key, const std::vector<Enum>& kinds) {
    std::vector<int> numbers;
    for (const Enum kind : kinds)
        numbers.push_back(int(kind));
    SetSavedNumbers(key, numbers);
}

}
