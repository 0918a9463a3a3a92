#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class WavesIndicator;

/// Shows the state of a match: both players, the clock, the fuel and a tournament's waves. Plays the music.
class BattleStatus : public Component {
    FIELDS(BattleStatus, Component, timerText, timerSprite, hurrySeconds, fuelProgressBar,
           fuelProgressBarFiller, leftPlayerNick, rightPlayerNick, leftIconSprite, rightIconSprite,
           leftPortrait, rightPortrait, wavesIndicator, musicKeys, musicRadioKeys)

public:
    Ref<Text> timerText;
    Ref<Sprite> timerSprite;
    int hurrySeconds = 5;  ///< The clock is red and ticks during this many seconds at the end of a turn.
    Ref<SceneObject> fuelProgressBar;
    Ref<Sprite> fuelProgressBarFiller;

    // The name, rank and tank of each player.
    Ref<Text> leftPlayerNick;
    Ref<Text> rightPlayerNick;
    Ref<Sprite> leftIconSprite;
    Ref<Sprite> rightIconSprite;
    Ref<Sprite> leftPortrait;
    Ref<Sprite> rightPortrait;
    Ref<WavesIndicator> wavesIndicator;

    // The music of the match. Each accompaniment (musicKeys) plays with the melody of the same index.
    std::vector<std::string> musicKeys = {"musicInGame_0"};
    std::vector<std::string> musicRadioKeys = {"musicInGame_0_radio"};

    void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName);
    /// Updates the fuel bar. If isScaleBar is true, also makes it visible.
    void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar);

    void OnEnable() override;
    void OnStart() override;

private:
    void Level_OnTimerChanged(float time);
    Task<> ShowFuelAndEmoji();
    void PlayMusicWithKey(int index);
    void Tick() const;

    int _shownSeconds = -1;
    int _currentMusicIndex = -1;
};

}
