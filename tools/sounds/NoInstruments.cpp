/*
 * Throws NoInstruments from both functions instead of playing or listing anything.
 */
#include "tools/sounds/Instruments.h"

namespace sounds {

std::vector<std::string> GetInstrumentNames() {
    throw NoInstruments();
}

Stereo PlayInstrument(const Performance&, Dice&) {
    throw NoInstruments();
}

}
