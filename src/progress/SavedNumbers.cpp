#include "progress/SavedNumbers.h"

#include "foundation/CustomPlayerPrefs.h"

#include <cstdlib>
#include <sstream>

namespace GameFlow {

std::vector<int> GetSavedNumbers(std::string_view key) {
    std::istringstream text(CustomPlayerPrefs::GetString(key));
    std::vector<int> numbers;
    for (std::string number; std::getline(text, number, ';');)
        numbers.push_back(std::atoi(number.c_str()));
    return numbers;
}

void SetSavedNumbers(std::string_view key, const std::vector<int>& numbers) {
    std::string text;
    for (const int number : numbers)
        text += (text.empty() ? "" : ";") + std::to_string(number);
    CustomPlayerPrefs::SetString(key, text);
}

}
