#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace GameFlow {

// Several whole numbers under one key, stored as "3;7;9". What is no number reads as 0.
std::vector<int> GetSavedNumbers(std::string_view key);
void SetSavedNumbers(std::string_view key, const std::vector<int>& numbers);

/// The same for kinds of tanks or weapons.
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
