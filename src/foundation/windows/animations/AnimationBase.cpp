/*
 * Plays animations as tweens on timelines. PlayAnimationAsync stops the previous run and calls the
 * subclass's PlayAnimation, which must call StartSequence before Insert, because Insert uses the
 * current sequence. Tweens that run once share that sequence, repeating ones get their own, and
 * Stop ends both kinds.
 */
#include "foundation/windows/animations/AnimationBase.h"

#include "engine/animation/Tweens.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

COMPONENT(AnimationBase)

namespace {

// Without an easing, the tween keeps the timeline's default one, which slows down at the end.
void Add(TweenTimeline& timeline, float time, const PropertyTween& tween,
         const AnimationTypeCurvePair* easing) {
    timeline.StartNextAt(time);
    timeline.Add(tween.target, tween.duration, tween.apply);
    if (easing && easing->useCurve)
        timeline.SetCurve(easing->curve);
    else if (easing)
        timeline.SetEasing(easing->animationEase);
}

}

void AnimationBase::PlayAnimationAsync() {
    Stop();
    PlayAnimation();
}

void AnimationBase::Stop() {
    if (_currentSequence)
        _currentSequence->Kill();
    for (const auto& timeline : _repeating)
        timeline->Kill();
    _repeating.clear();
}

TweenTimeline& AnimationBase::StartSequence(bool isInRealTime) {
    _currentSequence = std::make_shared<TweenTimeline>(AnyRef(this));
    _currentSequence->isInRealTime = isInRealTime;
    Tweens::Add(_currentSequence);
    return *_currentSequence;
}

std::optional<PropertyTween> AnimationBase::ReplaceTween(std::optional<PropertyTween> tween) {
    // The tweens hold weak pointers, so replacing the shared one expires those of earlier tweens.
    // This happens without a new tween too, so passing an empty value just stops the earlier ones.
    // Their timelines may run on, but no longer change anything.
    _currentTween = std::make_shared<char>();
    if (tween)
        tween->apply = [apply = std::move(tween->apply),
                        current = std::weak_ptr(_currentTween)](float share) {
            if (!current.expired())
                apply(share);
        };
    return tween;
}

void AnimationBase::Insert(float time, const PropertyTween& tween, const AnimationTypeCurvePair* easing) {
    // With a time of 1 and a delay of 0.5, the tween starts 1.5 seconds into the sequence.
    if (!tween.repeats)
        return Add(*_currentSequence, time + tween.delay, tween, easing);
    // An endless tween in the shared sequence would keep that from ending, and CompositeAnimation
    // reports its completion from there.
    const auto timeline = std::make_shared<TweenTimeline>(AnyRef(this));
    timeline->isInRealTime = _currentSequence->isInRealTime;
    Add(*timeline, time + tween.delay, tween, easing);
    timeline->SetRounds(TweenTimeline::Forever, tween.loopType == LoopType::Yoyo);
    Tweens::Add(timeline);
    _repeating.push_back(timeline);
}

}
