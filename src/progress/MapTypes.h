#pragma once

#include "engine/core/Color.h"
#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/core/Vec2.h"

#include <string>
#include <vector>

namespace GameFlow {

/// Names of the landscapes of the story map.
NAMED_ENUM(BiomeType, int, Forest = 0, Night = 1, Desert = 2)

/// Names of the pieces of the story map. Each piece belongs to one landscape.
NAMED_ENUM(ChunkType, int, Forest = 0, Forest2 = 1, Forest3 = 2, Night = 3, Night2 = 4, Night3 = 5,
           Desert = 6, Desert2 = 7, Desert3 = 8)

NAMED_ENUM(CloudSize, int, None = 0, Middle = 1, Small = 2, Large = 3)

/// The colour of the clouds of one size on the story map.
struct CloudsSizeColorPair {
    FIELDS(CloudsSizeColorPair, void, size, color)

    CloudSize size = CloudSize::None;
    engine::Color color;
};
using CloudsColorPreset = std::vector<CloudsSizeColorPair>;

/// The position of a level on a piece of the story map, measured from the lower left corner of the picture.
using MapCheckPointRefs = engine::Vec2;

/// The positions of all levels on a piece of the story map, in the order of play. Roads connect them.
using MapPartRefs = std::vector<MapCheckPointRefs>;

/// A piece of the story map: its picture and its levels.
struct ChunkRefs {
    FIELDS(ChunkRefs, void, chunkType, spriteReference, mapPartRefs)

    ChunkType chunkType = ChunkType::Forest;
    std::string spriteReference;
    MapPartRefs mapPartRefs;
};

/// The picture that covers the border between two landscapes of the story map.
struct ConnectorRefs {
    FIELDS(ConnectorRefs, void, connectedChunkType, spriteReference)

    BiomeType connectedChunkType = BiomeType::Forest;  ///< The landscape behind the border.
    std::string spriteReference;
};

/// A landscape of the story map. Clouds in its colours cover it until the player arrives.
struct BiomeRefs {
    FIELDS(BiomeRefs, void, type, colorPreset, connectors, chunks)

    BiomeType type = BiomeType::Forest;
    CloudsColorPreset colorPreset;
    std::vector<ConnectorRefs> connectors;
    std::vector<ChunkRefs> chunks;

    /// Returns the picture for the border between this landscape and another one. Throws if there is none.
    const ConnectorRefs& GetConnectorByType(BiomeType type) const;
};

}
