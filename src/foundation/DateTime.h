#pragma once

#include "engine/core/JSONCustomConverter.h"

#include <compare>
#include <string>

namespace GameFlow {

/// A date and time, exact to 100 ns. Only compare moments of the same Kind: the time zone is ignored.
class DateTime {
public:
    static constexpr long long TicksPerSecond = 10'000'000;

    enum class Kind { Unspecified, Utc, Local };

    constexpr DateTime() = default;  ///< 1 January of the year 1.
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0,
             Kind kind = Kind::Unspecified);

    static DateTime Now();  ///< The current local time.
    static DateTime UtcNow();
    static DateTime Today() { return Now().GetDate(); }

    /// Sets the clock of the game to another time, for tests and developers. The clock runs on from there.
    static void SetNow(const DateTime& now);

    DateTime ToLocal() const;
    DateTime ToUtc() const;

    DateTime GetDate() const;  ///< Midnight at the beginning of this moment's day.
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

    /// Seconds from the other moment to this one.
    double operator-(const DateTime& other) const { return double(_ticks - other._ticks) / TicksPerSecond; }

    bool operator==(const DateTime& other) const { return _ticks == other._ticks; }
    auto operator<=>(const DateTime& other) const { return _ticks <=> other._ticks; }

    long long GetTicks() const { return _ticks; }  ///< Ticks of 100 ns since the beginning of the year 1.
    Kind GetKind() const { return _kind; }

    // The number that is stored: ticks, with the kind in the two highest bits. Local time is stored as UTC,
    // so that it stays right when the player travels.
    long long ToBinary() const;
    static DateTime FromBinary(long long binary);

    /// Returns the moment in UTC without fractions of a second: "2021-03-05T14:07:09Z".
    std::string ToIso() const;

    /// Reads a text like that of ToIso. A text with a zone, "Z" or "+01:00", gives local time, and one
    /// without gives Kind::Unspecified. Throws if the text is no date and time.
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

/// Writes a DateTime into messages as {"__type":"DateTime","iso":"2021-03-05T14:07:09Z"}, and reads it.
struct JSONDateTimeConverter {
    static constexpr long long EPOX_TICKS = 621355968000000000;  ///< The ticks of 1 January 1970.
    static engine::Yaml Serialize(const DateTime& value);
    static std::optional<DateTime> Deserialize(const engine::Data& data);
};

}

template<>
struct engine::JSONCustomConverter<GameFlow::DateTime> : GameFlow::JSONDateTimeConverter {};
