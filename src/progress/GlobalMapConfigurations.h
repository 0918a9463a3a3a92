#pragma once

#include "engine/core/Enum.h"
#include "foundation/AssetSingleton.h"
#include "progress/MapTypes.h"

namespace GameFlow {

DECLARE_ENUM(RouletteChestType)

/// The settings of the story map, read from settings/GlobalMapConfigurations.yaml. Level numbers start at 1,
/// level indices at 0. The lists of pieces and of chests repeat endlessly.
class GlobalMapConfigurations : public AssetSingleton<GlobalMapConfigurations> {
    FIELDS(GlobalMapConfigurations, void, _maxLevelsInChunk, _levelsBetweenChest, _biomeRefs, _chunksSequence,
           _chestsSequence)

public:
    int MaxLevelsInChunk() const { return _maxLevelsInChunk; }
    int LevelsBetweenChest() const { return _levelsBetweenChest; }

    /// Whether the player gets a chest after this level, and the kind of the chest.
    bool IsRewardLevel(int number) const { return number > 0 && number % _levelsBetweenChest == 0; }
    RouletteChestType GetChestTypeByLevelNumber(int number) const;

    int GetChunkByLevelIndex(int levelIndex) const { return levelIndex / _maxLevelsInChunk; }
    int GetLevelLocalIndex(int levelIndex) const { return levelIndex % _maxLevelsInChunk; }
    int GetChunkFirstLevelByIndex(int chunkIndex) const { return chunkIndex * _maxLevelsInChunk; }
    ChunkType GetChunkTypeByIndex(int index) const;

    // If the settings lack an entry, these functions log an error and return an empty one.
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

// The type information of GlobalMapConfigurations is compiled only once, in GlobalMapConfigurations.cpp.
extern template const engine::Type& engine::Type::Of<GameFlow::GlobalMapConfigurations>();
