#include "legacy/toolkit/data/NestedTemplate.h"

#include <random>

namespace GameFlow {

COMPONENT(NestedTemplate)

// Doesn't use the game's random numbers: with the same seed they would repeat, and so would the ids.
void NestedTemplate::GenerateNewGUID() {
    constexpr const char* Digits = "0123456789abcdef";
    std::random_device chance;
    // The standard for random ids requires the digit 4, and one of the digits 8 to b instead of the y.
    templateGuid = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";
    for (char& letter : templateGuid)
        if (letter == 'x')
            letter = Digits[chance() % 16];
        else if (letter == 'y')
            letter = Digits[8 + chance() % 4];
}

}
