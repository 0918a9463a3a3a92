#pragma once

#include "engine/core/JSONCustomConverter.h"

#include <compare>
#include <string>

namespace GameFlow {

/// A moment on the calendar, exact to 100 ns. Two moments compare by what their clocks show, so only moments
/// of one kind should be compared.
class DateTime {
public:
    static constexpr long long TicksPerSecond = 10'000'000;

    enum class Kind { Unspecified, Utc, Local };

    /// The first of January of the year 1.
    constexpr DateTime() = default;
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0,
             Kind kind = Kind::Unspecified);

    static DateTime Now();     ///< As the clock of the player shows it.
    static DateTime UtcNow();  ///< The same all over the world.
    static DateTime Today() { return Now().GetDate(); }

    /// Tests and developers let the game believe that it is another time. The clock goes on from there.
    static void SetNow(const DateTime& now);

    DateTime ToLocal() const;
    DateTime ToUtc() const;

    DateTime GetDate() const;  ///< Midnight of that day.
    int GetYear() const { return GetCalendar().year; }
    int GetMonth() const { return GetCalendar().month; }
    int GetDay() const { return GetCalendar().day; }
    int GetHour() const { return int(_ticks / TicksPerSecond / 3600 % 24); }
    int GetMinute() const { return int(_ticks / TicksPerSecond / 60 % 60); }
    int GetSecond() const { return int(_ticks / TicksPerSecond % 60); }

    DateTime AddSeconds(double seconds) const;
    DateTime AddMinutes(double minutes) const { return AddSeconds(minutes * 60); }
    DateTime AddHours(double hours) const { return AddSeconds(hours * 3600); }
    DateTime AddDays(double days) const { return AddSeconds(days * 86400); }

    /// The seconds from the other moment to this one.
    double operator-(const DateTime& other) const { return double(_ticks - other._ticks) / TicksPerSecond; }

    bool operator==(const DateTime& other) const { return _ticks == other._ticks; }
    auto operator<=>(const DateTime& other) const { return _ticks <=> other._ticks; }

    long long GetTicks() const { return _ticks; }  ///< 100 ns each.
    Kind GetKind() const { return _kind; }

    // The form in which moments are stored: the kind in the two highest bits, local time as the same moment
    // in UTC, so that it stays right when the player travels.
    long long ToBinary() const;
    static DateTime FromBinary(long long binary);

    /// "2021-03-05T14:07:09Z": the same moment in UTC, to the second.
    std::string ToIso() const;

    /// As local time if there is a zone, "Z" or "+01:00". Throws if the text is no such moment.
    static DateTime FromIso(const std::string& text);

private:
    struct Calendar {
        int year, month, day;
    };
    Calendar GetCalendar() const;

    constexpr DateTime(long long ticks, Kind kind) : _ticks(ticks), _kind(kind) {}

    long long _ticks = 0;
    Kind _kind = Kind::Unspecified;
};

/// Messages carry a moment as {"__type":"DateTime","iso":"2021-03-05T14:07:09Z"}.
struct JSONDateTimeConverter {
    static constexpr long long EPOX_TICKS = 621355968000000000;  ///< The first of January 1970.
    static engine::Yaml Serialize(const DateTime& value);
    static std::optional<DateTime> Deserialize(const engine::Data& data);
};

}

template<>
struct engine::JSONCustomConverter<GameFlow::DateTime> : GameFlow::JSONDateTimeConverter {};
