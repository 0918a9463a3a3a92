/*
 * Finds the border picture that leads from one landscape to another, with separate errors for a
 * landscape without connectors and for a missing neighbour.
 */
#include "progress/MapTypes.h"

#include <algorithm>
#include <stdexcept>

namespace GameFlow {

const ConnectorRefs& BiomeRefs::GetConnectorByType(BiomeType type) const {
    if (connectors.empty())
        throw std::logic_error("Map background connectors data is empty");
    // If two connectors name the same landscape, the first one counts. The returned reference
    // points into connectors, so it is valid until that list changes.
    const auto found = std::ranges::find(connectors, type, &ConnectorRefs::connectedChunkType);
    if (found == connectors.end())
        throw std::logic_error("Can't find map connector with " + std::string(engine::NameOf(type)) +
                               " type");
    return *found;
}

}
