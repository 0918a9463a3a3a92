#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of plants, props and animals on a ground. ObjectsOnTerrainManager has their templates.
NAMED_ENUM(ObjectOnTerrainType, int, None = 0, Pig_0 = 1, Cow_0 = 2, Brick_0 = 3, Bush_0 = 4, Pillar_0 = 5,
           Pillar_1 = 6, Stack_0 = 7, Stone_0 = 8, Stone_1 = 9, Tree_0 = 10, Tree_1 = 11, Bush_3 = 12,
           Bush_4 = 13, Tree_3 = 14, Tree_4 = 15, Tree_5 = 16, Cones = 17, Chair = 18, PlywoodTank = 19,
           Lanterns = 20, NoodleCart = 21, Baskets = 22, Crates = 23, Barrels = 24, Deckchair = 25,
           IceStand = 26, Gopher = 27, Tortoise = 28, Sheep = 29, Hedgehog = 30, Cat = 31, Duck = 32,
           Seagull = 33, Crab = 34, Pelican = 35, Penguin = 36)

}
