#pragma once

namespace GameFlow {

/// Why there was no advertisement, as reports say it.
struct AdAvailabilityErrorType {
    static constexpr auto NoAdAvailable = "NoAdAvailable";
    static constexpr auto AdIsShowing = "AdIsShowing";
    static constexpr auto NoAdServiceAvailable = "NoAdServiceAvailable";
    static constexpr auto NoInternet = "NoInternet";
};

}
