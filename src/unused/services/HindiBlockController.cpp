#include "unused/services/HindiBlockController.h"

#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

COMPONENT(HindiBlockController)

void HindiBlockController::SetCompanyName(const std::string& name) const {
    constexpr std::size_t LongName = 12;  // Names with this many letters or more are long.
    const bool isLong = StringExtension::ToLetters(name).size() >= LongName;
    shortCompanyNameBlock->SetActive(!isLong);
    longCompanyNameBlock->SetActive(isLong);
    (isLong ? longCompanyNameTextView : shortCompanyNameTextView)->SetText(name);
}

}
