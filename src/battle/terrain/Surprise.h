#pragma once

#include "battle/terrain/SurpriseMoment.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class DamageInfo;
class Tank;

/// A joke in the background: plays an animation at certain moments of a match. Between two animations the
/// skeleton is hidden. A surprise changes nothing in the match, and draws no random numbers.
class Surprise : public Component {
    FIELDS(Surprise, Component, moment, every, delay, show, stillLife, acts, isLast)

public:
    SurpriseMoment moment = SurpriseMoment::None;
    /// With 3, the animation plays at the third moment of this kind, the sixth, the ninth and so on.
    int every = 1;
    float delay = 0;              ///< Seconds from the moment to the animation.
    Ref<SkeletonAnimation> show;  ///< Events in its animations are keys of sounds.
    Ref<SceneObject> stillLife;   ///< An object that is shown while no animation plays. May be null.
    std::vector<std::string> acts = {"idle"};  ///< Names of the animations, which play in turn.
    bool isLast = false;  ///< If true, the joke happens once, and the end of its animation stays visible.

    bool IsPlaying() const { return _isPlaying; }

    void OnCreate() override;
    void OnEnable() override;

protected:
    virtual void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    /// Plays the following animation, unless one is running.
    void Play();

private:
    void Level_OnExplode(const DamageInfo& explosion);
    void Level_OnTankDeath(Tank& tank);
    void Count(SurpriseMoment happened);
    void Show_OnNotice(const Notice& notice);
    void SetShown(bool isShown) const;

    int _moments = 0;
    std::size_t _nextAct = 0;
    bool _isPlaying = false;
};

}
