/*
 * Converts between a list of whole numbers and one text with semicolons, so that a single key can
 * hold several values.
 */
#include "progress/SavedNumbers.h"

#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

std::vector<int> GetSavedNumbers(std::string_view key) {
    const std::string text = CustomPlayerPrefs::GetString(key);
    std::vector<int> numbers;
    // An empty text gives no numbers instead of a single 0. In "3;7" the second find returns npos,
    // so substr takes the rest and the loop ends.
    for (std::size_t start = 0, end = 0; !text.empty() && end != std::string::npos; start = end + 1) {
        end = text.find(';', start);
        numbers.push_back(StringExtension::ParseInt(text.substr(start, end - start), 0));
    }
    return numbers;
}

void SetSavedNumbers(std::string_view key, const std::vector<int>& numbers) {
    std::string text;
    for (const int number : numbers)
        text += (text.empty() ? "" : ";") + std::to_string(number);
    CustomPlayerPrefs::SetString(key, text);
}

}
