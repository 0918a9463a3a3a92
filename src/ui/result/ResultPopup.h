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

/// The end of a match: both tanks on their winners' blocks, what the match has paid, and the way back to the
/// menu.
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

    // The sign.
    Ref<SkeletonAnimation> logoAnimation;
    Ref<Text> logoLabel;
    Ref<Text> remarkLabel;
    Ref<SceneObject> victoryVfx;            ///< For those who have won,
    Ref<SceneObject> fireVfx;               ///< and for the others.
    Ref<SceneObject> playerNameBackground;  ///< For two players on one device.
    Ref<Text> playerWinLabel;

    // The tanks.
    Ref<GarageTank> winner;
    Ref<GarageTank> loser;
    Ref<AdvancedButton> tankButton;  ///< A touch lets the winner fire.
    Ref<Sprite> quoteHead;           ///< The opponent, who has something to say.
    Ref<Text> quoteName;
    Ref<Text> quoteLabel;
    Ref<SceneObject> quotePanel;

    // What there is to get: after a tournament, and after everything else.
    Ref<SceneObject> panelNormalResult;
    Ref<SceneObject> panelTournamentResult;
    Ref<ResultChestPanel> chest;  ///< Comes after the opponent has had his say.
    Ref<TournamentResultPanel> tournamentResultPanel;

    // The reward.
    Ref<Text> rewardLabel;
    Ref<Sprite> resultCurrencySprite;
    Ref<FlyingPrizes> coinsVfx;
    Ref<SkeletonAnimation> coinThief;  ///< One coin always rolls away.
    Ref<SimpleButton> progressNextButton;
    Ref<SceneObject> tutorialButtonVfx;                           ///< Shows new players how to go on.
    std::vector<Ref<SceneObject>> buttonsOpenCurrencyPopup;       ///< Not yet for new players,
    std::vector<Ref<SimpleButton>> iconsButtonOpenCurrencyPopup;  ///< nor these.

    int rewardForWin = 120;  ///< Coins.
    int rewardForDefeat = 60;
    float curtainSeconds = 0.35;  ///< Until the player sees it all; then the sign drops.
    float showRewardDelay = 2;    ///< Seconds.
    float rewardTweenScaleDuration = 0.5;
    float pauseBetweenChargeCoins = 1;
    float pauseBetweenRewardAndGoldChest = 1;

    // Keys of texts; they take turns.
    std::vector<std::string> victoryRemarks;
    std::vector<std::string> defeatRemarks;
    std::vector<std::string> beatenQuotes;
    std::vector<std::string> proudQuotes;

    /// How the match has ended for the player, or for the left one of two.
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
