#pragma once

#include "battle/terrain/SurpriseMoment.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class DamageInfo;
class Tank;

/// A joke in the background of a ground. The joke waits for a certain moment of the match, and then plays one
/// of its animations. Between two animations, the animated skeleton is hidden.
///
/// A surprise changes nothing in the match and draws no random numbers.
class Surprise : public Component {
    FIELDS(Surprise, Component, moment, every, delay, show, stillLife, acts, isLast)

public:
    SurpriseMoment moment = SurpriseMoment::None;
    /// How often the animation plays. With 3 it plays at the third moment of this kind, the sixth, the ninth
    /// and so on.
    int every = 1;
    float delay = 0;  ///< The animation starts this many seconds after the moment of the match.
    /// The animated figure. Events in its animations are keys of sounds.
    Ref<SkeletonAnimation> show;
    Ref<SceneObject> stillLife;  ///< An object that is shown while no animation plays. May be null.
    /// Names of the animations for this joke in the background of the ground. They play in turn.
    std::vector<std::string> acts = {"idle"};
    /// If true, the joke happens only once in a match, and the end of its animation stays visible.
    bool isLast = false;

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
