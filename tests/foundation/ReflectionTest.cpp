/*
 * Checks two helpers: one writes C++ types as names in the style of C#, the other reads and sets
 * fields and calls methods by their names. The component Cup serves both: its type gets a name,
 * its field size is accessed as text, and its Invoke receives the method name.
 */
#include "foundation/events/TypeNameHelper.h"
#include "unused/reflection/ReflectionHelper.h"
#include "unused/services/PlatformInfo.h"

#include "tests/EngineTest.h"

#include <map>

namespace Modules::Trellis {

static_assert(int(PlatformInfo::AndroidTarget) == 1, "other programs use this number");

template<typename Key, typename Value>
struct Shelf {};

class Cup : public engine::Component, public GameFlow::IInvokable {
    FIELDS(Cup, Component, size)

public:
    float size = 2;
    float Fill(float share) { return size * share; }
    bool Invoke(std::string_view method) override {
        // Only "Break" empties the cup. The last check below relies on this to see that the name
        // has arrived here.
        size = method == "Break" ? 0 : size;
        return size == 0;
    }
};
COMPONENT(Cup)

TEST(TypeNameHelper, ReturnsReadableNamesOfTypes) {
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName<Cup>(), "Modules.Trellis.Cup");
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName<Cup>(false), "Cup");
    EXPECT_EQ((TypeNameHelper::GetTypeDisplayName<Shelf<std::string, Shelf<int, unsigned>>>(false)),
              "Shelf<string, Shelf<int, uint>>");
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName<std::uint8_t>(), "byte");
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName<unsigned long long>(), "ulong");
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName<int[]>(), "int[]");
    using Nested = Shelf<std::string, std::string[2]>;
    // The array's length is dropped from the name, and a type_info gives the same style of name as
    // a template argument.
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName(typeid(Nested), false), "Shelf<string, string[]>");
    engine::Loop loop;
    // The pointer is of the base type on purpose: the name has to come from the object it points
    // to.
    const engine::Component* component = &loop.GetScene().GetRoot().Add<Cup>();
    EXPECT_EQ(TypeNameHelper::GetTypeDisplayName(component), "Modules.Trellis.Cup");
}

TEST(ReflectionHelper, AccessesFieldsAndMethodsByName) {
    engine::Loop loop;
    Cup& cup = loop.GetScene().GetRoot().Add<Cup>();
    using Reflection::ReflectionHelper;
    ReflectionHelper::SetFieldValue(cup, "size", 3.0f);
    // An unknown field is ignored when set, so size is still 3 below, and gives nullopt when read.
    // Reading a known field as the wrong type throws instead.
    ReflectionHelper::SetFieldValue(cup, "colour", 3.0f);
    EXPECT_EQ(ReflectionHelper::GetFieldValue<float>(cup, "size"), 3);
    EXPECT_EQ(ReflectionHelper::GetFieldValue<float>(cup, "colour"), std::nullopt);
    EXPECT_THROW(ReflectionHelper::GetFieldValue<int>(cup, "size"), std::invalid_argument);
    ReflectionHelper::SetPropertyValue(cup, "size", 2.5f);
    EXPECT_EQ(ReflectionHelper::GetPropertyValue<float>(cup, "size"), 2.5f);
    ReflectionHelper::CreateDelegateToPropertySet<float>(cup, "size")(4);
    EXPECT_EQ(ReflectionHelper::CreateDelegateToPropertyGet<float>(cup, "size")(), 4);
    // For an unknown property the delegate is empty, so callers can test it before the call.
    EXPECT_FALSE(ReflectionHelper::CreateDelegateToPropertyGet<float>(cup, "colour"));
    cup.size = 3;
    // The delegate is bound to this cup: 3 * 0.5 = 1.5.
    EXPECT_EQ(ReflectionHelper::CreateDelegateToMethod(&Cup::Fill, cup)(0.5f), 1.5f);
    ReflectionHelper::CreateDelegateToMethod(cup, "Break")();
    EXPECT_EQ(cup.size, 0);
}

}
