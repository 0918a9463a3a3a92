#pragma once

#include "foundation/SingletonComponent.h"

#include <set>

namespace GameFlow {

/// The parts of the game that have drawings of their own.
NAMED_ENUM(SpriteCollectionType, int, None = 0, MainMenu = 1, Result = 2, DailyGift = 3, Roulette = 4,
           ColorCommon = 5, WeaponIcons = 6, GUIAbrams = 7, BoxBasic = 8, BoxGold = 9, BoxGray = 10,
           Tutorial = 11, Emoji = 12)

/// The folders in content/sprites with the drawings for one part of the game.
struct GeneralSpriteCollection {
    FIELDS(GeneralSpriteCollection, void, spriteCollectionType, spriteCollections)

    SpriteCollectionType spriteCollectionType = SpriteCollectionType::None;
    std::vector<std::string> spriteCollections;
};

/// Tells which drawings are in memory, and can free them early. Otherwise the engine frees a drawing when it
/// hasn't been drawn for a while.
class SpriteCollectionsManager : public SingletonComponent<SpriteCollectionsManager> {
    FIELDS(SpriteCollectionsManager, SingletonComponent<SpriteCollectionsManager>, generalSpriteCollections)

public:
    std::vector<GeneralSpriteCollection> generalSpriteCollections;

    /// Returns the folders of the drawings that are in memory.
    std::set<std::string> GetActiveSpriteCollections() const;

    /// Frees the drawings in the folders of generalSpriteCollections that haven't been drawn lately: after a
    /// delay in seconds, or at once if the delay is below 0.
    void UnloadGeneralSpriteCollections(float delay);

    void OnDestroy() override;
};

}
