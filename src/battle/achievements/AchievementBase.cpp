#include "battle/achievements/AchievementBase.h"

#include "engine/device/Journal.h"
#include "foundation/CustomPlayerPrefs.h"

namespace GameFlow {

namespace {

constexpr const char* STATUS_POSTFIX = "_Completed";
constexpr const char* PROGRESS_POSTFIX = "_Progress";
constexpr const char* SHOWN_POSTFIX = "_Shown";

}

AchievementBase::AchievementBase(AchivementType type, std::string id, int stepsCount)
    : _currentType(type), _achievementID(std::move(id)), _stepsCount(stepsCount) {}

float AchievementBase::GetProgress() const {
    return CustomPlayerPrefs::GetFloat(_achievementID + PROGRESS_POSTFIX);
}

void AchievementBase::SetProgress(float progress) {
    CustomPlayerPrefs::SetFloat(_achievementID + PROGRESS_POSTFIX, progress);
}

double AchievementBase::GetProgressInPercent() const {
    return double(GetProgress()) / _stepsCount * 100;
}

void AchievementBase::ChangeProgress(float progress) {
    if (progress >= GetProgress())
        SetProgress(progress);
}

bool AchievementBase::IsReached() const {
    return CustomPlayerPrefs::GetBool(_achievementID + STATUS_POSTFIX);
}

void AchievementBase::SetReached() {
    CustomPlayerPrefs::SetBool(_achievementID + STATUS_POSTFIX, true);
}

bool AchievementBase::IsShown() const {
    return CustomPlayerPrefs::GetBool(_achievementID + SHOWN_POSTFIX);
}

void AchievementBase::ForceShow() {
    if (IsShown())
        return;
    engine::Journal::Write("achievements", "ReportProgress", {{"id", _achievementID}, {"percent", 100}});
    CustomPlayerPrefs::SetBool(_achievementID + SHOWN_POSTFIX, true);
}

}
