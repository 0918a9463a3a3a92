/*
 * Checks how EnumAttribute turns names, strings, mixed objects or a function into a list of
 * optional texts.
 */
#include "unused/reflection/Attributes.h"

#include "engine/core/Enum.h"

#include <gtest/gtest.h>

namespace GameFlow {
namespace {

// The values run against the order of declaration, so the expected Plain, Ginger shows that the
// list isn't sorted by value.
NAMED_ENUM(Biscuit, int, Plain = 2, Ginger = 1)

using Choices = EnumAttribute::Texts;

TEST(EnumAttribute, ListsConstantsAndTextsAndLeavesGapsForAnythingElse) {
    EXPECT_EQ(EnumAttribute().GetListForEnum(), Choices{});
    EXPECT_EQ(EnumAttribute(NamesOf(Biscuit{})).GetListForEnum(), (Choices{"Plain", "Ginger"}));
    EXPECT_EQ(EnumAttribute(std::vector<std::string>{"milk"}).GetListForEnum(), Choices{"milk"});
    EXPECT_EQ(EnumAttribute(EnumAttribute::Objects{"milk", 2, std::string("sugar")}).GetListForEnum(),
              (Choices{"milk", std::nullopt, "sugar"}));
}

TEST(EnumAttribute, CallsItsFunctionEachTime) {
    EnumAttribute::Objects larder = {"milk"};
    // The larder is captured by reference, so the lemon added later appears only if the function
    // runs again.
    EnumAttribute attribute([&] { return larder; });
    EXPECT_EQ(attribute.GetListForEnum(), Choices{"milk"});
    larder.emplace_back("lemon");
    EXPECT_EQ(attribute.GetListForEnum(), (Choices{"milk", "lemon"}));
}

}
}
