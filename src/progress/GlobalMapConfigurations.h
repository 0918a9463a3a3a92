#pragma once

#include "engine/core/Enum.h"
#include "foundation/AssetSingleton.h"
#include "progress/MapTypes.h"

namespace GameFlow {

DECLARE_ENUM(RouletteChestType)

/// How the story map is put together: settings/GlobalMapConfigurations.yaml. Levels have numbers from 1 on
/// and indices from 0 on; both sequences begin anew when they are over.
class GlobalMapConfigurations : public AssetSingleton<GlobalMapConfigurations> {
    FIELDS(GlobalMapConfigurations, void, _maxLevelsInChunk, _levelsBetweenChest, _biomeRefs, _chunksSequence,
           _chestsSequence)

public:
    int MaxLevelsInChunk() const { return _maxLevelsInChunk; }
    int LevelsBetweenChest() const { return _levelsBetweenChest; }

    /// Whether a chest waits behind that level, and which.
    bool IsRewardLevel(int number) const { return number > 0 && number % _levelsBetweenChest == 0; }
    RouletteChestType GetChestTypeByLevelNumber(int number) const;

    int GetChunkByLevelIndex(int levelIndex) const { return levelIndex / _maxLevelsInChunk; }
    int GetLevelLocalIndex(int levelIndex) const { return levelIndex % _maxLevelsInChunk; }
    int GetChunkFirstLevelByIndex(int chunkIndex) const { return chunkIndex * _maxLevelsInChunk; }
    ChunkType GetChunkTypeByIndex(int index) const;

    // Whatever is missing in the file is reported, and empty.
    const BiomeRefs& GetBiomeRefsByType(BiomeType type) const;
    const ChunkRefs& GetChunkRefsByType(ChunkType type) const;
    const ConnectorRefs& GetConnectorRefs(BiomeType from, BiomeType to) const;
    BiomeType GetBiomeByChunkType(ChunkType type) const;

private:
    int _maxLevelsInChunk = 5;
    int _levelsBetweenChest = 5;
    std::vector<BiomeRefs> _biomeRefs;
    std::vector<ChunkType> _chunksSequence;
    std::vector<RouletteChestType> _chestsSequence;
};

}

// Compiled once, in GlobalMapConfigurations.cpp.
extern template const engine::Type& engine::Type::Of<GameFlow::GlobalMapConfigurations>();
