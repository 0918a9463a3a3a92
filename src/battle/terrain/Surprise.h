#pragma once

#include "battle/terrain/SurpriseMoment.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class DamageInfo;
class Tank;

/// A joke in the background of a ground. It waits for its moment of the match, plays one of its acts, and
/// rests switched off until the next one.
///
/// A surprise is only seen and heard: it decides nothing in the match and draws no random numbers.
class Surprise : public Component {
    FIELDS(Surprise, Component, moment, every, delay, show, stillLife, acts, isLast)

public:
    SurpriseMoment moment = SurpriseMoment::None;
    int every = 1;                ///< With 3 it comes at the third of these moments, the sixth ...
    float delay = 0;              ///< Seconds from there to the act.
    Ref<SkeletonAnimation> show;  ///< Events in its animations are the keys of sounds.
    Ref<SceneObject> stillLife;   ///< Seen while the show rests; may be missing.
    std::vector<std::string> acts = {"idle"};  ///< Its animations take turns.
    bool isLast = false;                       ///< Everything stays as it is after the act.

    bool IsPlaying() const { return _isPlaying; }

    void OnCreate() override;
    void OnEnable() override;

protected:
    virtual void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    /// Plays the next act, unless one is under way.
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
