#include "tools/sounds/Instruments.h"

namespace sounds {

bool HasInstruments() {
    return false;
}

std::vector<std::string> GetInstrumentNames() {
    return {};
}

Stereo PlayInstrument(const Performance& performance, Dice&) {
    performance.line.Fail("this program was built without instruments");
}

}
