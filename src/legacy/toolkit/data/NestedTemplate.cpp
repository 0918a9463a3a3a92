#include "legacy/toolkit/data/NestedTemplate.h"

#include <random>

namespace GameFlow {

COMPONENT(NestedTemplate)

// Not with the dice of the game, which can be told to fall the same way again.
void NestedTemplate::GenerateNewGUID() {
    constexpr const char* Digits = "0123456789abcdef";
    std::random_device chance;
    templateGuid = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";  // The 4 and the y tell that it is a random one.
    for (char& letter : templateGuid)
        if (letter == 'x')
            letter = Digits[chance() % 16];
        else if (letter == 'y')
            letter = Digits[8 + chance() % 4];
}

}
