#include "unused/services/HindiBlockController.h"

#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

COMPONENT(HindiBlockController)

void HindiBlockController::SetCompanyName(const std::string& name) const {
    // Company names with at least this many letters are shown in the block that has more room.
    constexpr std::size_t LongName = 12;
    const bool isLong = StringExtension::ToLetters(name).size() >= LongName;
    shortCompanyNameBlock->SetActive(!isLong);
    longCompanyNameBlock->SetActive(isLong);
    (isLong ? longCompanyNameTextView : shortCompanyNameTextView)->SetText(name);
}

}
