#pragma once

#include "engine/core/Color.h"
#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/core/Vec2.h"

#include <string>
#include <vector>

namespace GameFlow {

/// The lands of the story.
NAMED_ENUM(BiomeType, int, Forest = 0, Night = 1, Desert = 2)

/// The pieces that the story map is made of.
NAMED_ENUM(ChunkType, int, Forest = 0, Forest2 = 1, Forest3 = 2, Night = 3, Night2 = 4, Night3 = 5,
           Desert = 6, Desert2 = 7, Desert3 = 8)

NAMED_ENUM(CloudSize, int, None = 0, Middle = 1, Small = 2, Large = 3)

/// The colour of the clouds of one size.
struct CloudsSizeColorPair {
    FIELDS(CloudsSizeColorPair, void, size, color)

    CloudSize size = CloudSize::None;
    engine::Color color;
};
using CloudsColorPreset = std::vector<CloudsSizeColorPair>;

/// A piece of the map: its picture, and where its levels stand.
struct ChunkRefs {
    FIELDS(ChunkRefs, void, chunkType, spriteReference, checkPointRefs)

    ChunkType chunkType = ChunkType::Forest;
    std::string spriteReference;
    std::vector<engine::Vec2>
        checkPointRefs;  ///< From the lower left corner of the picture, in the order of play.
};

/// The picture that lies over the seam between two lands.
struct ConnectorRefs {
    FIELDS(ConnectorRefs, void, connectedChunkType, spriteReference)

    BiomeType connectedChunkType = BiomeType::Forest;  ///< The land that follows.
    std::string spriteReference;
};

/// A land: its pieces, what leads to other lands, and the clouds that lie on it until the player comes.
struct BiomeRefs {
    FIELDS(BiomeRefs, void, type, colorPreset, connectors, chunks)

    BiomeType type = BiomeType::Forest;
    CloudsColorPreset colorPreset;
    std::vector<ConnectorRefs> connectors;
    std::vector<ChunkRefs> chunks;
};

}
