/*
 * Collects fixed texts and numbers in nested structs that serve only as namespaces. The texts are
 * plain pointers, so comparing two of them with == compares addresses; turn one into a std::string
 * or std::string_view to compare the letters.
 */
#pragma once

namespace Modules::General::HelperClasses {

/// Only IdleAnimationName is read.
struct Constants {
    /// Marks that colour the text behind them: "^C" with red, green, blue and alpha as hexadecimal numbers.
    struct TextColorTags {
        // Red, green and blue are 66, which is 102 of 255, and FF makes the colour opaque.
        static constexpr const char* GRAY = "^C666666FF";
        static constexpr const char* GREEN = "^C64B804FF";
        static constexpr const char* BLUE = "^C0EB0EAFF";
        static constexpr const char* YELLOW = "^CFFFF00FF";
        static constexpr const char* LIGHT_GRAY = "^CBBBBBBFF";
        // Ends with AA, not FF: an alpha of 170 of 255, about two thirds.
        static constexpr const char* LIGHT_GREEN = "^C439A04AA";
        // The same red, green and blue as GRAY, told apart only by the lower alpha.
        static constexpr const char* LIGHT_GRAY_SECOND_VERSION = "^C666666AA";
        // Likewise BLUE with an alpha of AA.
        static constexpr const char* LIGHT_BLUE_SECOND_VERSION = "^C0EB0EAAA";
        static constexpr const char* PERKS_DESK_GRAY = "^C5778A6FF";
        static constexpr const char* WHITE = "^CFFFFFFFF";
    };

    /// Placeholders for translated texts. Nothing replaces them.
    struct LocalizationTags {
        static constexpr const char* LINE = "%tag_line%";
        static constexpr const char* COMMA = "%tag_comma%";
        static constexpr const char* USER = "%tag_user%";
        static constexpr const char* TARGET = "%tag_target%";
        static constexpr const char* TYPE = "%tag_type%";
        static constexpr const char* KEY = "%tag_key%";
        static constexpr const char* NUMBER = "%tag_number%";
        static constexpr const char* START_COLOR = "%tag_start_color%";
        static constexpr const char* END_COLOR = "%tag_end_color%";
    };

    struct Common {
        static constexpr int MapStartedLevel = 1;
        static constexpr float InitializationDelay = 0.1f;

        // Prefixes for a number of coins, cards or shells: "x 5".
        static constexpr const char* MultiplierPrefixLowerCase = "x ";
        // The space at the end is part of the prefix, so a number can follow directly.
        static constexpr const char* MultiplierPrefixUpperCase = "X ";
    };

    struct TankAnimations {
        static constexpr const char* IdleAnimationName = "idle";
        static constexpr const char* TankStartAnimations = "tank_in";
    };

    struct Animations {
        static constexpr const char* NoneAnimationName = "<none>";
        static constexpr const char* OpenAnimationName = "open";
    };
};

}

namespace GameFlow {
using Modules::General::HelperClasses::Constants;
}
