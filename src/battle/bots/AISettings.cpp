#include "battle/bots/AISettings.h"

namespace GameFlow {

AISettings AISettings::GetDefaultSettings(AIType type) {
    AISettings settings;
    settings.Type = type;
    if (type == AIType::Easy) {
        settings.defaultCleverness = 5;
        settings.ifWasDamaged.probabilityPercent = 45;
        settings.ifNotDamaged.probabilityPercent = 0;
    }
    return settings;
}

}
