/*
 * Writes a few small templates into a test folder and builds the game's content from them, so that
 * tests of progress know the prices and card limits. Members are initialised in the order of their
 * declaration: the folder comes before the templates that are read from it, and both before the
 * constructor's body uses them.
 */
#pragma once

#include "tests/EngineTest.h"

#include "engine/core/Templates.h"
#include "engine/device/Store.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "tests/TestFolder.h"

namespace GameFlow {

/// A test with only three tanks: the player has Abrams, Koalitsia costs 512 coins and T34 1000.
class ProgressTest : public engine::EngineTest {
protected:
    ProgressTest() { engine::Instantiate(templates.Get("ContentManager"), root); }

    // Adds the difference from the present balance, which may be negative: going from 512 coins to
    // 100 adds -412.
    void SetCoins(int coins) { progress.AddCoins(coins - progress.Coins, "test", "test"); }
    // The result is dereferenced at once, so the type must be listed in allTanks.
    const GUITank& GetTank(TankType type) const { return *ContentManager::Instance().GetTankByType(type); }

    engine::Store store;
    engine::TestFolder folder{std::map<std::string, std::string>{{"Tanks", R"(
GUITank: {enoughCardsForLevel: [[1, 10, 100], [2, 20, 200], [3, 40, 400]]}
variants:
    Abrams:
        GUITank: [Abrams, dumpling]
        TankStoreItem: {openWithoutPurchase: true, priceCoins: 0}
    Koalitsia: {GUITank: [Koalitsia, two-scoops], TankStoreItem: {priceCoins: 512}}
    T34: {GUITank: [T34, old-kettle], TankStoreItem: {priceCoins: 1000}}
)"},
                                                                 {"ContentManager", R"(
ContentManager:
    allTanks: [Tanks.Abrams, Tanks.Koalitsia, Tanks.T34]
    tankWeaponsInfos: [[Abrams, [BigShot, [Homing, 1]]], [Koalitsia, [Rain, BigShot]]]
    allWeapons: [BigShot, Homing, [Rain, Rare]]
    enoughCardsForLevel:
        None: [[2, 5, 100], [3, 10, 400], [4, 20, 1000]]
        Rare: [[2, 5, 200]]
)"}}};
    engine::Templates templates{folder.path};
    ProgressManager& progress = ProgressManager::Instance();
};

}
