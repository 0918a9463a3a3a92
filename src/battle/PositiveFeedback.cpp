#include "battle/PositiveFeedback.h"

#include "foundation/LocalizationManager.h"

namespace GameFlow {

COMPONENT(PositiveFeedback)

namespace {

/// How an animated banner comes and goes. Some leave by themselves.
struct Motion {
    const char* appear;
    const char* disappear;
};

const std::map<PositiveFeedbackType, Motion> Motions = {
    {PositiveFeedbackType::Hit, {"hit", "disappear"}},
    {PositiveFeedbackType::CriticalHit, {"critical_hit", "critical_hit_disappear"}},
    {PositiveFeedbackType::PerfectShot, {"perfect_shot", "disappear"}},
    {PositiveFeedbackType::ToughNut, {"2", nullptr}},
    {PositiveFeedbackType::DoubleKill, {"doudle_kill", nullptr}},
    {PositiveFeedbackType::TripleKill, {"triple_kill", nullptr}},
};

constexpr float DisappearSeconds = 0.3;
constexpr float BlinkSeconds = 0.05;

std::string GetText(PositiveFeedbackType type, int comboNumber) {
    switch (type) {
        case PositiveFeedbackType::HitDamage:
            return LocalizationManager::LocalizedStringOrSource("ui.game.feedback.hitdamage");
        case PositiveFeedbackType::Combo:
            return "X" + std::to_string(comboNumber);
        case PositiveFeedbackType::NoFuel:
            return LocalizationManager::LocalizedStringOrSource("ui.game.feedback.nofuel");
        default:
            return {};
    }
}

}

void PositiveFeedback::OnCreate() {
    feedbackLabel->GetOwner().SetActive(false);
    comboLabel->GetOwner().SetActive(false);
    HideAnimations();
}

void PositiveFeedback::StartFeedback(PositiveFeedbackType type, int comboNumber) {
    StartCustomFeedback(type, GetText(type, comboNumber), true);
}

void PositiveFeedback::StartCustomFeedback(PositiveFeedbackType type, const std::string& text,
                                           bool isAutoHide) {
    _showing.Cancel();
    _showing = {};
    if (_label)
        _label->GetOwner().SetActive(false);
    _label = type == PositiveFeedbackType::Combo ? comboLabel : feedbackLabel;
    _label->SetText(text);
    _feedbackType = type;
    _isFeedbackActive = true;
    Run(_showing.Add(Show(isAutoHide)));
}

Task<> PositiveFeedback::Show(bool isAutoHide) {
    SceneObject& banner = _label->GetOwner();
    const bool isNoFuel = _feedbackType == PositiveFeedbackType::NoFuel;
    for (int i = 0; i < 2 && isNoFuel; ++i) {
        banner.SetActive(true);
        co_await Seconds(BlinkSeconds);
        banner.SetActive(false);
        co_await Seconds(BlinkSeconds);
    }
    banner.SetActive(true);
    banner.transform.SetPosition({});
    banner.transform.SetScale({0, 0, 1});
    _label->color = isNoFuel ? noFuelBeginColor : generalBeginColor;
    const Duration growing(isNoFuel ? startNoFuelDuration : startGeneralDuration);
    Tween(banner).Scale(1, growing).Ease(OutBack);
    if (!isAutoHide)
        co_return;
    co_await Seconds(growing.count() + (isNoFuel ? viewNoFuelDuration : viewGeneralDuration));
    StopFeedback();
}

void PositiveFeedback::StopFeedback() {
    if (!std::exchange(_isFeedbackActive, false))
        return;
    const bool isNoFuel = _feedbackType == PositiveFeedbackType::NoFuel;
    const Duration leaving(isNoFuel ? endNoFuelDuration : endGeneralDuration);
    Tween(*_label)
        .Position(wayOut, leaving)
        .With()
        .Color(isNoFuel ? noFuelEndColor : generalEndColor, leaving)
        .With()
        .Alpha(0, leaving);
}

void PositiveFeedback::StartAnimationFeedback(PositiveFeedbackType type) {
    HideAnimations();
    const auto banner = animations.find(type);
    const auto motion = Motions.find(type);
    if (banner == animations.end() || motion == Motions.end())
        return;
    banner->second->GetOwner().SetActive(true);
    Skeleton& skeleton = banner->second->GetSkeleton();
    skeleton.Reset();
    skeleton.Play(motion->second.appear);
    if (const char* disappear = motion->second.disappear)
        Run(After(
            viewGeneralDuration - DisappearSeconds, [&skeleton, disappear] { skeleton.Play(disappear); }));
    Run(After(viewGeneralDuration, [this] { HideAnimations(); }));
}

void PositiveFeedback::HideAnimations() const {
    for (const auto& [type, banner] : animations)
        banner->GetOwner().SetActive(false);
}

}
