#pragma once

#include "engine/core/Enum.h"
#include "engine/ui/Leavable.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class AdvancedButton;
class FlyingPrizes;
class GarageTank;
class Level;
class ResultChestPanel;
class SimpleButton;
class TournamentResultPanel;

/// The result of a match: both tanks on the winners' podium, the reward, and the way back to the menu.
class ResultPopup : public Popup, public engine::Leavable {
    FIELDS(ResultPopup, Popup, logoAnimation, logoLabel, remarkLabel, victoryVfx, fireVfx,
           playerNameBackground, playerWinLabel, winner, loser, tankButton, quoteHead, quoteName, quoteLabel,
           quotePanel, panelNormalResult, panelTournamentResult, chest, tournamentResultPanel, rewardLabel,
           resultCurrencySprite, coinsVfx, coinThief, progressNextButton, tutorialButtonVfx,
           buttonsOpenCurrencyPopup, iconsButtonOpenCurrencyPopup, rewardForWin, rewardForDefeat,
           curtainSeconds, showRewardDelay, rewardTweenScaleDuration, pauseBetweenChargeCoins,
           pauseBetweenRewardAndGoldChest, victoryRemarks, defeatRemarks, beatenQuotes, proudQuotes)

public:
    static constexpr const char* VICTORY_ANIMATION_APPEAR_NAME = "victory_appear";
    static constexpr const char* VICTORY_ANIMATION_IDLE_NAME = "victory_idle";
    static constexpr const char* DEFEAT_ANIMATION_APPEAR_NAME = "defeat_appear";
    static constexpr const char* DEFEAT_ANIMATION_IDLE_NAME = "defeat_idle";

    // The sign above the tanks, which says who has won.
    Ref<SkeletonAnimation> logoAnimation;
    Ref<Text> logoLabel;
    Ref<Text> remarkLabel;
    Ref<SceneObject> victoryVfx;            ///< Confetti after a victory.
    Ref<SceneObject> fireVfx;               ///< Rain after a defeat.
    Ref<SceneObject> playerNameBackground;  ///< The winner's name, if two players share a device.
    Ref<Text> playerWinLabel;

    // The tanks on the podium, and what the opponent says about the match.
    Ref<GarageTank> winner;
    Ref<GarageTank> loser;
    Ref<AdvancedButton> tankButton;  ///< An area over the winner. A touch makes the winner fire.
    Ref<Sprite> quoteHead;
    Ref<Text> quoteName;
    Ref<Text> quoteLabel;
    Ref<SceneObject> quotePanel;

    // panelTournamentResult has the prizes of a tournament, and panelNormalResult those of other matches.
    Ref<SceneObject> panelNormalResult;
    Ref<SceneObject> panelTournamentResult;
    Ref<ResultChestPanel> chest;  ///< Replaces the opponent's quote after a while.
    Ref<TournamentResultPanel> tournamentResultPanel;

    // The coins that the player gets for the match, and the buttons of the popup.
    Ref<Text> rewardLabel;
    Ref<Sprite> resultCurrencySprite;
    Ref<FlyingPrizes> coinsVfx;
    Ref<SkeletonAnimation> coinThief;  ///< Steals one of the flying coins.
    Ref<SimpleButton> progressNextButton;
    Ref<SceneObject> tutorialButtonVfx;  ///< Shows new players which button to press.
    // These lead to more coins and gems. New players don't see the buttons, and can't press the counters.
    std::vector<Ref<SceneObject>> buttonsOpenCurrencyPopup;
    std::vector<Ref<SimpleButton>> iconsButtonOpenCurrencyPopup;

    // Coins for the match. A game event has numbers of its own.
    int rewardForWin = 120;
    int rewardForDefeat = 60;
    float curtainSeconds = 0.35;  ///< Seconds until the sign appears.
    /// The reward appears after the sum of these two times, in seconds.
    float showRewardDelay = 2;
    float rewardTweenScaleDuration = 0.5;
    float pauseBetweenChargeCoins = 1;  ///< Seconds from the reward until the counter of coins changes.
    float pauseBetweenRewardAndGoldChest = 1;  ///< Seconds from the reward until the chest appears.

    // Keys of texts, chosen at random: remarks for the sign, and quotes of the opponent.
    std::vector<std::string> victoryRemarks;
    std::vector<std::string> defeatRemarks;
    std::vector<std::string> beatenQuotes;
    std::vector<std::string> proudQuotes;

    /// Returns the result of the match for the player, or for the left one of two players.
    ResultScreenType GetResultScreenType() const { return _resultType; }

    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

    void OnCreate() override;
    void OnBack() override;

private:
    void PlayMusicWithKey(int index);
    void ShowChest();
    void RevealChest();
    static void ReturnToMenu();
    static void TryShowGiftPopup();
    void ShowLogo(bool isHotSeat);
    Task<> DropLogo(bool isVictory);
    void ShowTanks(const Level* level, bool isHotSeat);
    void ShowQuote(TankType opponent, bool isBeaten);
    void StartScoring();
    void WriteReward(int coins);
    void ShowReward();

    ResultScreenType _resultType = ResultScreenType::Win;
    std::vector<std::string> _musicRadioKeys = {"musicMenu_0_radio"};
    int _currentMusicIndex = -1;
};

}
