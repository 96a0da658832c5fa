/*
 * Checks the containers, the JSON merge and the small task chain with values that can be followed
 * by hand. Time comes from a clock that the test sets, so expiry needs no waiting. The JSON test
 * reads a described type, merges two maps of it and writes one object back.
 */
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/collections/BinaryTree.h"
#include "game/base/kernel/collections/ExpirablePartialUniqueList.h"
#include "game/base/kernel/collections/PriorityQueue.h"
#include "game/base/kernel/json/JsonSystem.h"
#include "game/base/kernel/json/WrappedValue.h"
#include "game/base/kernel/tasks/MicroTask.h"
#include "game/base/kernel/utils/MathUtil.h"
#include "game/base/kernel/utils/RandomUtils.h"

namespace game {
namespace {

// The cache reads the time through this clock, so a test moves time by assigning to now.
struct SetClock : ITimeProvider {
    int Time() const override { return now; }
    int now = 1000;
};

// The optional field can tell a null from a text, and the wrapped number can be read from a text
// or a number; the merge test uses both.
struct Stall : virtual Object {
    static void Describe(Type<Stall>& type);

    std::optional<std::string> sign;
    WrappedValue<int> level;
};

DESCRIBE(Stall) {
    FIELDS(sign, level);
}

TEST(KernelCollectionTest, CachedElementsExpire) {
    SetClock clock;
    ExpirablePartialUniqueList<std::string> cache(clock, 300);
    cache.Add("a");
    EXPECT_THROW(cache.Add("a"), DuplicateItemException);
    EXPECT_THROW(cache.IsExpired("b"), ItemNotFoundException);
    EXPECT_TRUE(cache.IsPartial("a"));

    // The element was added at 1000 with a life of 300, so it is valid at 1299 and expired at
    // exactly 1300.
    clock.now = 1299;
    EXPECT_FALSE(cache.IsExpired("a"));
    clock.now = 1300;
    EXPECT_TRUE(cache.IsExpired("a"));
    // An update starts the life anew from 1300, which leaves the full 300.
    cache.SetAsUpdated("a");
    EXPECT_EQ(cache.CalculateTimeToExpire("a"), 300);
}

TEST(KernelCollectionTest, TheHeapAndTheTreeKeepTheirOrder) {
    // A negative result puts a before b, so the smallest number comes first.
    PriorityQueue<int> queue([](int a, int b) { return a - b; });
    queue.EnqueueArray({5, 1, 4, 1, 3});
    EXPECT_EQ(queue.ToString(), "[1,1,3,4,5]");
    // Writing the queue out in order must not empty it.
    EXPECT_EQ(queue.Length(), 5);

    BinaryTree<int> tree;
    for (int number : {50, 30, 70, 20, 40, 60, 80}) {
        tree.Insert(number);
    }
    // 50 has three smaller and three larger numbers, so its removal must keep both halves
    // reachable.
    tree.Remove(50);
    EXPECT_THROW(tree.Remove(50), ItemNotFoundException);
    List<int> sorted;
    for (; !tree.IsEmpty(); tree.RemoveMin()) {
        sorted.Add(tree.FindMin());
    }
    EXPECT_EQ(ArrayUtils::ToString(sorted), "20, 30, 40, 60, 70, 80");
}

TEST(KernelCollectionTest, LevelsAndPicksStayInsideTheList) {
    const List<int> prices{10, 20, 30};
    // Levels count from 1 and are clamped to the list: -4 and 0 give the first price, 9 gives the
    // last.
    for (const auto& [level, price] : {std::pair{-4, 10}, {0, 0}, {1, 10}, {9, 30}}) {
        EXPECT_EQ(ArrayUtils::GetByLevel(prices, level), price);
    }
    // A weight of zero must rule an item out. If the weight were ignored, 20 would come up about
    // once in three picks, so fifty picks would hardly miss it.
    for (int pick = 0; pick < 50; ++pick) {
        EXPECT_NE(WeightedRandom::GetWeightedRandomItem(prices, [](int price) { return price == 20 ? 0.0f : 1.0f; }),
                  20);
    }
    // The % operator of C++ would give -1 here.
    EXPECT_EQ(MathUtil::Mod(-1, 7), 6);
}

TEST(KernelJsonTest, AMergeKeepsKnownObjectsAndWhatTheNewsLeavesOut) {
    using Stalls = Map<std::string, Ref<Stall>>;
    JsonSystem json;
    auto stalls = json.DeserializeObject<Stalls>(R"({"a": {"sign": "Candy", "level": "1"}, "b": {}})");
    const auto news = json.DeserializeObject<Stalls>(R"({"a": {"sign": null, "level": 7}, "c": {}})");
    // Held from before the merge, to show that the merge writes into the existing object instead
    // of replacing it.
    const Ref<Stall> known = stalls.At("a");
    json.PopulateDictionary(stalls, news);

    EXPECT_EQ(stalls.Count(), 3);
    EXPECT_EQ(stalls.At("c"), news.At("c"));
    // The null sign has left "Candy" alone, while the level has changed from 1 to 7 and is written
    // as text.
    EXPECT_EQ(json.SerializeObject(*known), R"({"sign":"Candy","level":"7"})");
}

TEST(KernelMicroTaskTest, AFailureSkipsWhatFollows) {
    std::string steps;
    const auto fail = [] { throw Error("no"); };
    const auto follow = [&] { steps += "then "; };
    MicroTaskFactory::CreateMicroTask([&] { steps += "work "; })->Then(follow).Run();
    // A task with an error handler passes the failure to it and skips the follow-up; without a
    // handler, as below, the error leaves Run.
    MicroTaskFactory::CreateMicroTask(fail, [&](const std::exception&) { steps += "error"; })->Then(follow).Run();
    EXPECT_EQ(steps, "work then error");
    EXPECT_THROW(MicroTaskFactory::CreateMicroTask(fail)->Run(), Error);
}

} // namespace
} // namespace game
