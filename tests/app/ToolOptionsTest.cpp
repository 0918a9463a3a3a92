/*
 * Checks that ReadValue takes the value after an option's name or throws a message that explains
 * the mistake, with Read turning either outcome into one string to compare.
 */
#include "foundation/kinds/TankType.h"
#include "tests/EngineTest.h"
#include "tools/Tool.h"

namespace {

using GameFlow::TankType;

template<typename Value>
std::string Read(const Words& words) {
    // The index starts at the option's name and ReadValue moves it on to the value, so
    // {"--matches", "60"} gives "60 at 1".
    std::size_t i = 0;
    try {
        std::ostringstream text;
        const Value value = ReadValue<Value>(words, i);
        // A named enum is written by its name, a number as it is.
        if constexpr (engine::NamedEnum<Value>)
            text << engine::NameOf(value);
        else
            text << value;
        return text.str() + " at " + std::to_string(i);
    } catch (const std::invalid_argument& error) {
        return error.what();
    }
}

TEST(ToolOptionsTest, ExplainWhatIsWrongWithAValue) {
    EXPECT_EQ(Read<int>({"--matches", "60"}), "60 at 1");
    EXPECT_EQ(Read<float>({"--miss", "-1.5"}), "-1.5 at 1");
    EXPECT_EQ(Read<TankType>({"--tank", "Maco"}), "Maco at 1");
    EXPECT_EQ(Read<int>({"--matches"}), "--matches needs a value");
    EXPECT_EQ(Read<int>({"--matches", "1.5"}), "--matches needs a whole number, not \"1.5\"");
    EXPECT_EQ(Read<float>({"--miss", ""}), "--miss needs a number, not \"\"");
    EXPECT_EQ(Read<TankType>({"--tank", "Mako"}), "unknown TankType \"Mako\", did you mean \"Maco\"?");
}

}
