#include "progress/SavedNumbers.h"

#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"

#include <sstream>

namespace GameFlow {

std::vector<int> GetSavedNumbers(std::string_view key) {
    std::istringstream text(CustomPlayerPrefs::GetString(key));
    std::vector<int> numbers;
    for (std::string number; std::getline(text, number, ';');)
        numbers.push_back(StringExtension::ParseInt(number, 0));
    return numbers;
}

void SetSavedNumbers(std::string_view key, const std::vector<int>& numbers) {
    std::string text;
    for (const int number : numbers)
        text += (text.empty() ? "" : ";") + std::to_string(number);
    CustomPlayerPrefs::SetString(key, text);
}

}
