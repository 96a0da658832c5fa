/*
 * Checks the rules of the base types: references that throw instead of reaching a dead object,
 * callbacks and events, ordered collections and number conversions. Listener writes what it hears
 * into a string that the test owns, so that string has to be declared first and outlive it.
 */
#include "engine/core/Callback.h"
#include "engine/core/Error.h"
#include "engine/core/Map.h"
#include "engine/core/Math.h"
#include "engine/core/Text.h"

#include <gmock/gmock.h>

#include <random>

namespace engine {
namespace {

class Listener : public virtual Object {
public:
    explicit Listener(std::string& heard) : _heard(heard) {}

    void Hear(const std::string& word) { _heard += word; }
    void Nod() { _heard += "nod"; }

private:
    std::string& _heard;
};

TEST(References, AreChecked) {
    std::string heard;
    Ref<Listener> owner = New<Listener>(heard);
    const Weak<Listener> watcher = owner;
    EXPECT_THROW(Ref<Listener>()->Nod(), Error);

    owner = nullptr;
    CollectGarbage();
    EXPECT_FALSE(watcher);
    EXPECT_THROW(watcher->Nod(), Error);

    owner = New<Listener>(heard);
    // Retiring ends the object's use even though owner still refers to it.
    Retire(*owner);
    EXPECT_THROW(owner->Nod(), Error);
}

TEST(Callbacks, AContinuationOutlivesItsReceiverAndASubscriptionDoesNot) {
    std::string heard;
    const Ref<Listener> listener = New<Listener>(heard);
    Action<std::string> reply{listener, &Listener::Hear};
    Event<std::string> news;
    news.Add(reply);

    // From here on the event skips the listener, while the Action still holds it and can deliver
    // the reply.
    Retire(*listener);
    CollectGarbage();
    news.Invoke("news");
    reply("reward");
    EXPECT_EQ(heard, "reward");

    reply = nullptr;
    CollectGarbage();
    // With the reply gone nothing keeps the object in memory, although the reference itself is
    // still there.
    EXPECT_EQ(listener.GetLifetime()->object, nullptr);
}

TEST(Events, MayChangeDuringACall) {
    std::string heard;
    Listener listener(heard);
    Event<std::string> event;
    // A running call goes through the handlers it began with, so Hear still gets "first " and Nod
    // joins from the second call. The Nod added during that one waits in turn, which leaves a
    // single "nod".
    event.Add(Unowned([&] {
        event.Remove({&listener, &Listener::Hear});
        event.Add({&listener, &Listener::Nod});
    }));
    event.Add({&listener, &Listener::Hear});

    event.Invoke("first ");
    event.Invoke("second ");
    EXPECT_EQ(heard, "first nod");
}

TEST(Collections, KeepOrderAndCheckAccess) {
    Map<int, int> map;
    for (int key = 40; key > 0; --key) {
        map.Add(key, key * 2);
    }
    map.Remove(39);
    // Setting an existing key keeps its place at 0, and with 39 removed, 38 moves up to 1.
    map.Set(40, 1);
    EXPECT_EQ(map.EntryAt(0).value, 1);
    EXPECT_EQ(map.EntryAt(1).key, 38);
    EXPECT_EQ(map.At(7), 14);
    EXPECT_THROW(map.At(39), Error);
    EXPECT_THROW(map.Add(7, 0), Error);

    List<int> list{1, 2, 3};
    const auto shrinkWhileWalking = [&] {
        for (const int item : list) {
            list.Remove(item);
        }
    };
    EXPECT_THROW(shrinkWhileWalking(), Error);
}

TEST(Collections, SortStably) {
    struct Ride {
        std::string level;
        int place;
    };
    List<Ride> rides;
    std::minstd_rand random;
    // 500 rides share at most 50 levels, so there are ties, and place shows whether they kept
    // their order. The default seed makes each run the same.
    for (int place = 0; place < 500; ++place) {
        rides.Add({std::to_string(random() % 50), place});
    }
    std::vector<Ride> expected(rides.begin(), rides.end());
    std::ranges::stable_sort(expected, {}, &Ride::level);

    rides.SortBy([](const Ride& ride) { return ride.level; });
    EXPECT_TRUE(std::ranges::equal(rides, expected, {}, &Ride::place, &Ride::place));
}

TEST(Collections, ThrowWhenTheyGrowUnderALoop) {
    List<int> seats{1, 2};
    const auto duplicate = [&] {
        for (const int seat : seats) {
            // Unchecked, the loop could go on reading storage that the growing list has already
            // left.
            seats.Add(seat);
        }
    };
    EXPECT_THROW(duplicate(), Error);
}

TEST(Numbers, RoundSaturateAndPrint) {
    // Halves go to the even neighbour here, unlike in FormatNumber, where 2.5 prints as 3.
    EXPECT_EQ(RoundToInt(2.5), 2);
    EXPECT_EQ(RoundToInt(3.5), 4);
    EXPECT_EQ(ToInt(NAN), 0);
    EXPECT_EQ(ToInt(1e300), INT32_MAX);
    EXPECT_EQ(ToInt64(-1e300), INT64_MIN);
    EXPECT_EQ(ToText(0.1f), "0.1");
    EXPECT_EQ(ToText(1e21), "1E+21");
    // The last angle must come back as 350 and not as the equal turn of -10.
    EXPECT_LT(glm::distance(ToEuler(FromEuler({35, 45, 350})), Vec3(35, 45, 350)), 0.01f);
}

} // namespace
} // namespace engine
