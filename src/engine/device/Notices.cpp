/*
 * Keeps the pending notices as a single text in the Store, with one line for each. GetPending
 * parses that text and SetPending writes it anew, so Schedule and Cancel read the whole list,
 * change it and store it again. Changes are also recorded in the Journal.
 */
#include "engine/device/Notices.h"

#include "engine/device/Journal.h"
#include "engine/device/Store.h"

#include <algorithm>
#include <sstream>

namespace engine {

namespace {

constexpr char PendingKey[] = "device_notices";
constexpr char NumberKey[] = "device_notice_number";

// Each notice is stored as a line, with a tab between title and text, so neither may contain these.
std::string ToLinePart(std::string text) {
    std::ranges::replace_if(
        text, [](char letter) { return letter == '\t' || letter == '\n'; }, ' ');
    return text;
}

}

void Notices::AddChannel(const std::string& id, const std::string& name, const std::string& description) {
    Journal::Write("notices", "AddChannel", {{"id", id}, {"name", name}, {"description", description}});
}

int Notices::Schedule(long long time, const std::string& title, const std::string& text, const Look& look) {
    // The last number is saved apart from the notices, so an id isn't given again after a Cancel
    // or a new start. The first id is 1, because a missing number counts as 0.
    const int id = _store.GetInt(NumberKey) + 1;
    _store.SetInt(NumberKey, id);
    std::vector<Notice> notices = GetPending();
    notices.push_back({id, time, ToLinePart(title), ToLinePart(text)});
    SetPending(notices);
    // The Journal gets the title and text as they came, before ToLinePart. The time becomes a
    // double because Arguments can't hold a long long.
    Journal::Write("notices", "Schedule",
                   {{"id", id},
                    {"time", double(time)},
                    {"title", title},
                    {"text", text},
                    {"channel", look.channel},
                    {"smallIcon", look.smallIcon},
                    {"largeIcon", look.largeIcon},
                    {"data", look.data}});
    return id;
}

void Notices::Cancel(int id) {
    std::vector<Notice> notices = GetPending();
    // An unknown id changes nothing and isn't recorded.
    if (!std::erase_if(notices, [id](const Notice& notice) { return notice.id == id; }))
        return;
    SetPending(notices);
    Journal::Write("notices", "Cancel", {{"id", id}});
}

void Notices::CancelAll() {
    SetPending({});
    Journal::Write("notices", "CancelAll");
}

std::vector<Notices::Notice> Notices::GetPending() const {
    std::vector<Notice> notices;
    std::istringstream lines(_store.GetText(PendingKey));
    Notice notice;
    // Skips exactly one space after the time, so a title may be empty or begin with spaces.
    // Reading ends at the first line that doesn't fit this form, and drops those after it.
    while (lines >> notice.id >> notice.time && lines.ignore() && std::getline(lines, notice.title, '\t') &&
           std::getline(lines, notice.text))
        notices.push_back(notice);
    return notices;
}

void Notices::SetPending(const std::vector<Notice>& notices) {
    std::ostringstream lines;
    for (const Notice& notice : notices)
        lines << notice.id << ' ' << notice.time << ' ' << notice.title << '\t' << notice.text << '\n';
    _store.SetText(PendingKey, lines.str());
}

}
