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

/// The popup with the result of a match: both tanks on the winners' podium, the reward, and the way back to
/// the menu.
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

    // The sign above the tanks, which says who has won
    Ref<SkeletonAnimation> logoAnimation;
    Ref<Text> logoLabel;
    Ref<Text> remarkLabel;
    Ref<SceneObject> victoryVfx;  ///< Confetti after a victory.
    Ref<SceneObject> fireVfx;     ///< Rain after a defeat.
    /// The plate with the winner's name, if two players share a device.
    Ref<SceneObject> playerNameBackground;
    Ref<Text> playerWinLabel;

    // These objects show the tanks on the podium, and what the opponent says about the match.
    Ref<GarageTank> winner;
    Ref<GarageTank> loser;
    Ref<AdvancedButton> tankButton;  ///< An area over the winner. A touch makes the winner fire.
    Ref<Sprite> quoteHead;           ///< The head of the opponent, who says something about the match.
    Ref<Text> quoteName;
    Ref<Text> quoteLabel;
    Ref<SceneObject> quotePanel;

    // Panels with prizes: panelTournamentResult after a tournament, panelNormalResult after all other
    // matches.
    Ref<SceneObject> panelNormalResult;
    Ref<SceneObject> panelTournamentResult;
    /// The panel with the chest, which replaces the opponent's quote after a while.
    Ref<ResultChestPanel> chest;
    Ref<TournamentResultPanel> tournamentResultPanel;

    // These objects show the coins that the player gets for the match, and the buttons of the popup.
    Ref<Text> rewardLabel;
    Ref<Sprite> resultCurrencySprite;
    Ref<FlyingPrizes> coinsVfx;
    Ref<SkeletonAnimation> coinThief;  ///< An animated thief who steals one of the flying coins.
    Ref<SimpleButton> progressNextButton;
    Ref<SceneObject> tutorialButtonVfx;  ///< An arrow that shows new players which button to press.
    /// Buttons for more coins and gems, which are hidden for new players.
    std::vector<Ref<SceneObject>> buttonsOpenCurrencyPopup;
    /// The counters of coins and gems, which new players can't press.
    std::vector<Ref<SimpleButton>> iconsButtonOpenCurrencyPopup;

    /// Number of coins for a victory. During a timed event, the event has its own number.
    int rewardForWin = 120;
    int rewardForDefeat = 60;
    float curtainSeconds = 0.35;  ///< Seconds until the sign that says who has won appears above the tanks.
    /// The reward appears after the sum of these two times, in seconds.
    float showRewardDelay = 2;
    float rewardTweenScaleDuration = 0.5;
    /// Seconds from the appearance of the reward until the player's counter of coins changes.
    float pauseBetweenChargeCoins = 1;
    float pauseBetweenRewardAndGoldChest = 1;  ///< Seconds from the reward until the chest appears.

    // Keys of texts, of which the popup chooses at random: a remark for the sign that says who has won, and a
    // quote that the opponent says.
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
