#pragma once

#include "foundation/SingletonComponent.h"

#include <set>

namespace GameFlow {

/// Where drawings are seen.
NAMED_ENUM(SpriteCollectionType, int, None = 0, MainMenu = 1, Result = 2, DailyGift = 3, Roulette = 4,
           ColorCommon = 5, WeaponIcons = 6, GUIAbrams = 7, BoxBasic = 8, BoxGold = 9, BoxGray = 10,
           Tutorial = 11, Emoji = 12)

/// The folders below content/sprites that belong to such a place.
struct GeneralSpriteCollection {
    FIELDS(GeneralSpriteCollection, void, spriteCollectionType, spriteCollections)

    SpriteCollectionType spriteCollectionType = SpriteCollectionType::None;
    std::vector<std::string> spriteCollections;
};

/// Knows which drawings are in memory, and can give it back at once. Otherwise they stay until nobody has
/// seen them for a while.
class SpriteCollectionsManager : public SingletonComponent<SpriteCollectionsManager> {
    FIELDS(SpriteCollectionsManager, SingletonComponent<SpriteCollectionsManager>, generalSpriteCollections)

public:
    std::vector<GeneralSpriteCollection> generalSpriteCollections;

    /// The folders that are in memory.
    std::set<std::string> GetActiveSpriteCollections() const;

    /// Frees those of the list that nobody has seen lately: after so many seconds, or below 0 at once.
    void UnloadGeneralSpriteCollections(float delay);

    void OnDestroy() override;
};

}
