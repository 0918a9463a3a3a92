/*
 * Checks the small helpers for lists, sets, linked lists, enumerations and numbers, above all at
 * their edges: empty input, indexes out of range, duplicates and null. Random draws take a
 * function in place of the random source, so that results can be foretold. Several tests pass one
 * container through a chain of calls, so their expected values depend on the order of the steps.
 */
#include "foundation/extensions/NumericExtension.h"
#include "foundation/extensions/VectorExtensions.h"
#include "unused/extensions/ArrayHelper.h"
#include "unused/extensions/BaseExtension.h"
#include "unused/extensions/HashSetExtensions.h"
#include "unused/extensions/LinkedListExtensions.h"
#include "unused/extensions/ListExtensions.h"

#include "tests/EngineTest.h"

#include <map>
#include <set>

namespace GameFlow {

using Numbers = std::vector<int>;

TEST(ArrayExtension, DrawsAndShufflesItemsWithTheRightRange) {
    EXPECT_EQ(ArrayExtension::RandomObject(Numbers{}), 0);
    EXPECT_EQ(ArrayExtension::RandomObject(Numbers{7}), 7);
    // The end of the range is exclusive: for three items the function gets 3 and returns index 2,
    // which holds 3.
    const auto last = [](int, int end) { return end - 1; };
    EXPECT_EQ(ArrayExtension::RandomObject(Numbers{1, 2, 3}, last), 3);

    Numbers shuffled = {1, 2, 3, 4};
    Numbers ends;
    // Each draw picks a partner for the last open place, and the range then shrinks by one; a
    // single remaining item needs no draw. With index 0 drawn each time, 1 2 3 4 becomes 4 2 3 1,
    // then 3 2 4 1, then 2 3 4 1.
    ArrayExtension::Shuffle(shuffled, [&](int begin, int end) {
        ends.push_back(end);
        return begin;
    });
    EXPECT_EQ(ends, (Numbers{4, 3, 2}));
    EXPECT_EQ(shuffled, (Numbers{2, 3, 4, 1}));
}

TEST(ArrayExtension, DrawsSeveralDifferentItemsWithoutTheEnginesRandomSource) {
    engine::Random::Seed(5);
    // Remembers the first value after the seed. Seeding again and getting the same value after the
    // draws proves that they took nothing from this source.
    const float next = engine::Random::Value();
    engine::Random::Seed(5);
    // The wished count is held between 1 and the size of the list, so -1 gives one item and 5
    // gives three. An empty list still gives none.
    const std::map<int, std::size_t> countByWish = {{-1, 1}, {0, 1}, {2, 2}, {5, 3}};
    for (const auto& [wish, count] : countByWish) {
        const Numbers drawn = ArrayExtension::RandomObjects(Numbers{1, 2, 3}, wish);
        EXPECT_EQ(drawn.size(), count);
        EXPECT_EQ(std::set(drawn.begin(), drawn.end()).size(), count);
    }
    EXPECT_TRUE(ArrayExtension::RandomObjects(Numbers{}, 2).empty());
    EXPECT_EQ(engine::Random::Value(), next);
}

TEST(ArrayExtension, AddsOnlyItemsThatTheListDoesNotContain) {
    Numbers items = {5};
    // Indexes are held within the list: -3 inserts at the front and 99 at the end, which makes 1,
    // 5, 9.
    EXPECT_TRUE(ArrayExtension::InsertExclusive(items, -3, 1));
    EXPECT_TRUE(ArrayExtension::InsertExclusive(items, 99, 9));
    EXPECT_FALSE(ArrayExtension::InsertExclusive(items, 0, 5));
    // The 9 is already there, and the second 7 meets the one just added.
    ArrayExtension::AddRangeExclusive(items, Numbers{9, 7, 7});
    EXPECT_EQ(items, (Numbers{1, 5, 9, 7}));
    // Keeps what is in just one of the lists, the first list's items before the second's, and
    // doesn't merge the repeated 1.
    EXPECT_EQ(ArrayExtension::Diff<int>({1, 1, 2}, {2, 3}), (Numbers{1, 1, 3}));
    EXPECT_EQ(ArrayExtension::RemoveAt(items, 1), (Numbers{1, 9, 7}));
    EXPECT_EQ(ArrayExtension::RemoveAt(items, 4), items);
}

TEST(ArrayExtension, FillsListsAndTables) {
    Numbers items(3);
    EXPECT_EQ(ArrayExtension::FillWith(items, 4), (Numbers{4, 4, 4}));
    EXPECT_EQ(ArrayExtension::FillWith(items, [](int i) { return i * i; }), (Numbers{0, 1, 4}));
    int count = 0;
    // The last argument sets the length of the result, so two items come back although the list
    // has three.
    EXPECT_EQ(ArrayExtension::InitWith(
                  items, [&] { return ++count; }, 2),
              (Numbers{1, 2}));

    std::vector<Numbers> grid(2, Numbers(2));
    count = 0;
    // The counter reveals the order of calls: i runs fastest. Cell (1, 0) comes second and gets
    // 100 + 1, and cell (0, 1) comes third and gets 10 + 2.
    ArrayExtension::FillWith(grid, [&](int i, int j) { return 100 * i + 10 * j + count++; });
    EXPECT_EQ(grid, (std::vector<Numbers>{{0, 12}, {101, 113}}));

    EXPECT_EQ(ArrayExtension::EnsureLength(Numbers{1, 2}, 1, true), (Numbers{1, 2}));
    // With false, a list of another length is replaced by default values and not cut, so the 1 is
    // lost as well.
    EXPECT_EQ(ArrayExtension::EnsureLength(Numbers{1, 2}, 1, false), (Numbers{0}));
}

TEST(ArrayExtension, NullInTheFirstListEqualsAnyObject) {
    using Objects = std::vector<engine::Ref<engine::SceneObject>>;
    engine::SceneObject a("a");
    engine::SceneObject b("b");
    // Null stands for any object only on the left, so swapping the arguments can change the
    // answer.
    EXPECT_TRUE(ArrayExtension::ArrayEqual(Objects{a, nullptr}, Objects{a, b}));
    EXPECT_FALSE(ArrayExtension::ArrayEqual(Objects{a, b}, Objects{a, nullptr}));
    EXPECT_FALSE(ArrayExtension::ArrayEqual(Objects{a}, Objects{a, b}));
    EXPECT_TRUE(ArrayExtension::ArrayContains(Objects{a, b}, {b}));
    EXPECT_FALSE(ArrayExtension::ArrayContains(Objects{a, nullptr}, {}));
}

TEST(Collections, ReturnTheDefaultValueForMissingItems) {
    Numbers queue;
    EXPECT_EQ(ArrayExtension::FirstObject(queue) + ListExtensions::Last(queue), 0);
    EXPECT_THROW(ListExtensions::Dequeue(queue), std::out_of_range);
    ListExtensions::Enqueue(queue, 1);
    ListExtensions::Enqueue(queue, 2);
    EXPECT_EQ(ListExtensions::Dequeue(queue), 1);
    EXPECT_EQ(ListExtensions::Peek(queue), 2);

    std::set<int> set = {4, 6};
    HashSetExtensions::AddRangeIfNotContains(set, Numbers{4, 8});
    // The set now holds 4, 6, 8; indexes before its start or past its end give the default 0.
    const std::map<int, int> itemByIndex = {{-1, 0}, {0, 4}, {2, 8}, {3, 0}};
    for (const auto& [index, item] : itemByIndex)
        EXPECT_EQ(HashSetExtensions::ItemAtIndexLinear(set, index), item);

    std::list<int> list = {1};
    LinkedListExtensions::AddRangeAsLast(list, queue);
    EXPECT_EQ(list, (std::list<int>{1, 2}));

    ArrayHelper::AddArrayElement(queue, 3);
    ArrayHelper::DeleteArrayElement(queue, 0);
    // An index past the end changes nothing.
    ArrayHelper::DeleteArrayElement(queue, 5);
    EXPECT_EQ(queue, (Numbers{3}));
}

NAMED_ENUM(Tea, int, Black = 5, Mint = -1, Green = 2)

TEST(Collections, SortEnumerationsAndPrintMaps) {
    // The order follows the signed values -1, 2, 5 and not the declaration.
    EXPECT_EQ(BaseExtension::GetEnumValues<Tea>(), (std::vector{Tea::Mint, Tea::Green, Tea::Black}));
    EXPECT_EQ(VectorExtensions::ToPrettyString(std::map<std::string, int>{{"a", 1}, {"b", 2}}), "{a=1/b=2/}");
    EXPECT_EQ(NumericExtension::Clamp(7, 1, 5), 5);
    // With swapped bounds the lower one wins: 3 is below 5, so 5 is returned before the upper
    // bound 1 matters.
    EXPECT_EQ(NumericExtension::Clamp(3, 5, 1), 5);
}

}
