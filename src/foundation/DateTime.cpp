/*
 * Counts time as ticks since the start of the year 1 and converts it to calendar fields, a binary
 * number for storage and ISO text for messages. Conversions between zones go through UTC, using
 * the zone rules of the device. UtcNow is the source of Now and Today and adds clockShift, which
 * SetNow changes for the whole process.
 */
#include "foundation/DateTime.h"

#include "engine/core/Data.h"
#include "engine/core/FromChars.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <ctime>
#include <optional>
#include <stdexcept>
#include <string_view>

namespace GameFlow {

namespace {

using namespace std::chrono;

constexpr long long TicksPerSecond = DateTime::TicksPerSecond;
constexpr long long TicksPerDay = TicksPerSecond * 86400;
constexpr sys_days FirstDay = year(1) / 1 / 1;
constexpr long long UnixEpoch = JSONDateTimeConverter::EPOX_TICKS;
// Ticks up to the year 9999 stay below 2^62, so these two bits are free to hold the kind.
constexpr unsigned long long UtcBit = 1ull << 62;
constexpr unsigned long long LocalBit = 1ull << 63;

long long clockShift = 0;

/// Returns how many ticks local time is ahead of UTC at a moment.
long long GetZoneShift(long long utcTicks) {
    const std::time_t seconds = (utcTicks - UnixEpoch) / TicksPerSecond;
    std::tm local = {};
    return localtime_r(&seconds, &local) ? local.tm_gmtoff * TicksPerSecond : 0;
}

/// Removes a fraction like ".123" from the beginning of the text and returns it, or 0 if there is none.
double TakeFraction(std::string_view& text) {
    double fraction = 0;
    if (!text.starts_with('.'))
        return 0;
    // Cutting the text after the digits keeps FromChars from reading an exponent: of ".5e3" only
    // ".5" is taken.
    const std::size_t length = std::min(text.find_first_not_of("0123456789", 1), text.size());
    const auto end = engine::FromChars(text.data(), text.data() + length, fraction).ptr;
    text.remove_prefix(std::size_t(end - text.data()));
    return fraction;
}

/// Minutes by which a zone like "Z", "+01:00" or "-0330" is ahead of UTC. Empty if the text is no zone.
std::optional<int> GetMinutesAhead(std::string_view zone) {
    if (zone == "Z")
        return 0;
    int hours = 0;
    int minutes = 0;
    int end = 0;
    const std::string text(zone);
    const char* const format =
        zone.find(':') == std::string_view::npos ? "%*1[+-]%2d%2d%n" : "%*1[+-]%2d:%2d%n";
    std::sscanf(text.c_str(), format, &hours, &minutes, &end);
    // %n sets end only if the whole format matched, so this refuses both a partial match and
    // trailing characters. An empty text needs its own test because end and its size would both be
    // 0.
    if (text.empty() || end != int(text.size()))
        return {};
    // "-0330" gives -(3 * 60 + 30) = -210.
    return (zone.front() == '-' ? -1 : 1) * (hours * 60 + minutes);
}

}

// Doesn't check the time fields: hour 24 gives midnight of the next day. For 2 January of the year
// 1 at 01:00, the ticks are 1 * TicksPerDay + 3600 * TicksPerSecond.
DateTime::DateTime(int year, int month, int day, int hour, int minute, int second, Kind kind) : _kind(kind) {
    const sys_days date = std::chrono::year(year) / month / day;
    _ticks =
        (date - FirstDay).count() * TicksPerDay + (hour * 3600ll + minute * 60 + second) * TicksPerSecond;
}

DateTime DateTime::Now() {
    return UtcNow().ToLocal();
}

DateTime DateTime::UtcNow() {
    using Ticks = duration<long long, std::ratio<1, TicksPerSecond>>;
    const auto now = duration_cast<Ticks>(system_clock::now().time_since_epoch());
    return {UnixEpoch + now.count() + clockShift, Kind::Utc};
}

void DateTime::SetNow(const DateTime& now) {
    // UtcNow already contains the old shift, so the difference is added to it. Replacing the shift
    // would lose earlier changes.
    clockShift += now.ToUtc()._ticks - UtcNow()._ticks;
}

// Kind::Unspecified is taken as UTC here, but as local time in ToUtc.
DateTime DateTime::ToLocal() const {
    return _kind == Kind::Local ? *this : DateTime(_ticks + GetZoneShift(_ticks), Kind::Local);
}

// The inner GetZoneShift only estimates the shift near a change of summer time. The outer one corrects it.
DateTime DateTime::ToUtc() const {
    if (_kind == Kind::Utc)
        return *this;
    // Suppose the shift changes from -5 h to -4 h at 07:00 UTC. Local 03:30 is first looked up as
    // 03:30 UTC, which gives -5 h and the estimate 08:30. There the shift is -4 h, so the result
    // is 07:30 UTC.
    return {_ticks - GetZoneShift(_ticks - GetZoneShift(_ticks)), Kind::Utc};
}

DateTime DateTime::GetDate() const {
    return {_ticks - _ticks % TicksPerDay, _kind};
}

DateTime DateTime::AddSeconds(double seconds) const {
    // Rounds to whole ticks and stops at the start of the year 1. Negative ticks would collide
    // with the kind bits in ToBinary.
    return {std::max(0ll, _ticks + std::llround(seconds * TicksPerSecond)), _kind};
}

long long DateTime::ToBinary() const {
    switch (_kind) {
        case Kind::Utc:
            return _ticks | UtcBit;
        case Kind::Local:
            return ToUtc()._ticks | LocalBit;
        default:
            return _ticks;
    }
}

DateTime DateTime::FromBinary(long long binary) {
    const long long ticks = binary & ~(UtcBit | LocalBit);
    // The stored ticks of a local time are UTC, so they are converted with the zone that the
    // device has now.
    if (binary & LocalBit)
        return DateTime(ticks, Kind::Utc).ToLocal();
    return {ticks, binary & UtcBit ? Kind::Utc : Kind::Unspecified};
}

std::string DateTime::ToIso() const {
    const DateTime utc = ToUtc();
    const auto [year, month, day] = utc.GetCalendar();
    char text[40];
    std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02dZ", year, month, day, utc.GetHour(),
                  utc.GetMinute(), utc.GetSecond());
    return text;
}

DateTime DateTime::FromIso(const std::string& text) {
    int year, month, day, hour, minute, second;
    int end = 0;
    std::sscanf(text.c_str(), "%4d-%2d-%2dT%2d:%2d:%2d%n", &year, &month, &day, &hour, &minute, &second,
                &end);
    std::string_view rest = std::string_view(text).substr(std::size_t(end));
    const double fraction = TakeFraction(rest);
    const std::optional<int> ahead = GetMinutesAhead(rest);
    // The test of end must come first: if it is 0, some fields were never read. The date is
    // checked here because the constructor would accept 30 February.
    if (end == 0 || !year_month_day(std::chrono::year(year) / month / day).ok() || hour > 23 || minute > 59 ||
        second > 59 || (!ahead && !rest.empty()))
        throw std::invalid_argument("Not a date and time: " + text);
    const DateTime time(year, month, day, hour, minute, second, ahead ? Kind::Utc : Kind::Unspecified);
    // "15:07:09.5+01:00" adds 0.5 - 60 * 60 seconds, which gives 14:07:09.5 UTC.
    const DateTime exact = time.AddSeconds(fraction - ahead.value_or(0) * 60);
    return ahead ? exact.ToLocal() : exact;
}

DateTime::Calendar DateTime::GetCalendar() const {
    const year_month_day date = FirstDay + days(_ticks / TicksPerDay);
    return {int(date.year()), int(unsigned(date.month())), int(unsigned(date.day()))};
}

engine::Yaml JSONDateTimeConverter::Serialize(const DateTime& value) {
    using engine::Yaml;
    // The items alternate between keys and values. ToIso writes a "Z", so Deserialize returns
    // local time, without the fraction of a second.
    return {.kind = Yaml::Kind::Map,
            .items = {Yaml::FromText("__type"), Yaml::FromText("DateTime"), Yaml::FromText("iso"),
                      Yaml::FromText(value.ToIso())}};
}

std::optional<DateTime> JSONDateTimeConverter::Deserialize(const engine::Data& data) {
    const auto type = data.IsMap() ? data.Find("__type") : std::nullopt;
    if (!type || type->GetText() != "DateTime")
        return {};
    const auto iso = data.Find("iso");
    return DateTime::FromIso(iso ? iso->GetText() : "");
}

}
