/*
 * Finds the pieces of the story map in the loaded settings. Positions along the map wrap around
 * the sequences, while lookups by type search the lists of biomes and chunks. GetChunkRefsByType
 * needs two searches: first for the biome that contains the chunk type, then for the chunk in that
 * biome. When Find has no match, it logs an error and returns an empty record.
 */
#include "progress/GlobalMapConfigurations.h"

#include "engine/core/Log.h"

#include <algorithm>

namespace GameFlow {

namespace {

template<typename Record, typename Key>
const Record& Find(const std::vector<Record>& records, Key key, Key Record::*member,
                   const std::string& what) {
    // Static, so that the returned reference stays valid after the call.
    static const Record Empty;
    const auto found = std::ranges::find(records, key, member);
    if (found != records.end())
        return *found;
    engine::Log::Error("Can't find " + what);
    return Empty;
}

std::string TextOf(auto type) {
    return std::string(engine::NameOf(type));
}

}

// With 5 levels between chests and 3 chests in the list, level 5 gets entry 0, level 15 entry 2,
// and level 20 entry 0 again.
RouletteChestType GlobalMapConfigurations::GetChestTypeByLevelNumber(int number) const {
    return _chestsSequence.at((number / _levelsBetweenChest - 1) % _chestsSequence.size());
}

ChunkType GlobalMapConfigurations::GetChunkTypeByIndex(int index) const {
    const int count = int(_chunksSequence.size());
    // A remainder in C++ can be negative, so count is added: with 4 pieces, index -1 gives -1,
    // then 3.
    return _chunksSequence.at((index % count + count) % count);
}

const BiomeRefs& GlobalMapConfigurations::GetBiomeRefsByType(BiomeType type) const {
    return Find(_biomeRefs, type, &BiomeRefs::type, "map biome with " + TextOf(type) + " type");
}

const ChunkRefs& GlobalMapConfigurations::GetChunkRefsByType(ChunkType type) const {
    return Find(GetBiomeRefsByType(GetBiomeByChunkType(type)).chunks, type, &ChunkRefs::chunkType,
                "map chunk with " + TextOf(type) + " type");
}

const ConnectorRefs& GlobalMapConfigurations::GetConnectorRefs(BiomeType from, BiomeType to) const {
    try {
        return GetBiomeRefsByType(from).GetConnectorByType(to);
    } catch (const std::exception& error) {
        engine::Log::Error("Can't find chunk connector from " + TextOf(from) + " to " + TextOf(to) + ": " +
                           error.what());
        static const ConnectorRefs Empty;
        return Empty;
    }
}

BiomeType GlobalMapConfigurations::GetBiomeByChunkType(ChunkType type) const {
    for (const BiomeRefs& biome : _biomeRefs)
        if (std::ranges::count(biome.chunks, type, &ChunkRefs::chunkType))
            return biome.type;
    // No biome lists this chunk type, so the caller gets the enum's zero value, and nothing is
    // logged here.
    return {};
}

}

// Stands outside GameFlow because an explicit instantiation has to be in a namespace that encloses
// its template.
template const engine::Type& engine::Type::Of<GameFlow::GlobalMapConfigurations>();
