/*
 * Checks how named conditions and placements decide together whether an advertisement is allowed.
 * Conditions are kept in a library, and a builder turns a description that refers to them by name
 * into a placement. The tests read the conditions of predefined placements, switch a condition on
 * and off in a small set of their own, and question a manager that was never initialized.
 */
#include "tests/EngineTest.h"

#include "ads/AdvertisingManager.h"
#include "ads/placements/AdPlacementBuilder.h"
#include "ads/placements/AdPlacementType.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

class AdPlacementsTest : public engine::EngineTest {};

TEST_F(AdPlacementsTest, APlacementHasItsOwnConditionsAndThoseOfItsParents) {
    // Derives from the manager to call its filling steps directly, so the test needs neither
    // services nor Initialize.
    struct OpenManager : AdvertisingManager {
        std::string GetConditions(const char* placement) {
            FillPreDefinedAvailabilityParameters();
            // Goes into the library before the placements are filled. It is marked as Last, and
            // both expected lists end with it.
            availabilityParametersLib.Add(
                {AdModule::Interstitial, "NoOnlineBattle", {}, AdAvailabilityParameter::Last});
            FillPreDefinedPlacements();
            std::string names;
            for (const auto& parameter :
                 adPlacementsController.GetPlacement(AdModule::Interstitial, placement)
                     ->GetAdAvailabilityParameters())
                names += parameter->ParameterName + " ";
            return names;
        }
    };
    const auto manager = std::make_shared<OpenManager>();
    // The names are joined in their stored order, so the test fails for a changed order as well as
    // for a missing or repeated condition.
    EXPECT_EQ(manager->GetConditions(AdPlacementType::InactivityGame),
              "InactivityInterstitialAvailableGame DelayBetweenInactivityInterstitials "
              "DelayBetweenInterstitials MinLevelForIntestitialShowing PersonalDataNotDeleted "
              "NoOnlineBattle ");
    EXPECT_EQ(manager->GetConditions(AdPlacementType::NineChests),
              "NineChestInterstitialAvailable PersonalDataNotDeleted NoOnlineBattle ");
}

TEST_F(AdPlacementsTest, OnlyRewardedVideosAreEverShown) {
    AdAvailabilityParametersLib library;
    AdPlacementsController placements;
    const AdPlacementBuilder builder(library, placements);
    bool isFine = true;
    for (const AdModule module : {AdModule::Rewarded, AdModule::Interstitial, AdModule::Banner}) {
        // The condition reads isFine by reference, so one flag switches all three modules. It is
        // added before the placement, because the builder refuses names that the library doesn't
        // know.
        library.Add({module, "fine", [&](const std::string&) { return isFine; }});
        placements.AddPlacement(
            builder.CreatePlacementSpec({module, AdPlacementType::DefaultPlacement, "", {"fine"}}));
    }
    // No placement has this name, so the default placement answers. Its condition holds for all
    // three modules, yet only rewarded videos are allowed.
    EXPECT_TRUE(placements.IsAdModuleByPlacementAvailable(AdModule::Rewarded, "unheard of"));
    EXPECT_FALSE(placements.IsAdModuleByPlacementAvailable(AdModule::Interstitial, "unheard of"));
    EXPECT_FALSE(placements.IsAdModuleByPlacementAvailable(AdModule::Banner, "unheard of"));
    EXPECT_FALSE(placements.IsAdModuleByPlacementAvailableByParams(AdModule::Banner, "unheard of"));
    isFine = false;
    // The unknown name is now refused too, which shows that it was not simply accepted before: the
    // condition of the default placement counts.
    EXPECT_FALSE(placements.IsAdModuleByPlacementAvailable(AdModule::Rewarded, "unheard of"));
    // An unknown parent and an unknown condition both throw while the placement is built, not
    // later when somebody asks for it.
    EXPECT_THROW(builder.CreatePlacementSpec({AdModule::Rewarded, "tea", "nowhere"}), std::invalid_argument);
    EXPECT_THROW(builder.CreatePlacementSpec({AdModule::Rewarded, "tea", "", {"unknown"}}),
                 std::invalid_argument);
}

// Tools play matches without starting the advertising. That must not log errors.
TEST_F(AdPlacementsTest, RequestsBeforeTheStartLogNothing) {
    engine::Lines complaints;
    CustomDebug::onMessage = [&](const std::string&, const std::string& text) { complaints.push_back(text); };
    AdvertisingManager& manager = root.Add<AdvertisingManager>();
    for (const AdModule module : {AdModule::Rewarded, AdModule::Interstitial, AdModule::Banner}) {
        // Initialize was not called on this manager, so there are no services to ask. The answer
        // must be a plain no.
        EXPECT_FALSE(manager.IsAdModuleByPlacementAvailable(module, "tea"));
        EXPECT_FALSE(manager.IsAdModuleByPlacementAvailableByParams(module, "tea"));
    }
    // The function refers to the local list, and would outlive it if it stayed set after the test.
    CustomDebug::onMessage = {};
    EXPECT_EQ(complaints, engine::Lines{});
}

}
