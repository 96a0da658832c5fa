/*
 * Checks whom the message bus calls, in which order and for how long. The handlers append to a
 * string, so one comparison shows both the order and the number of calls. Messages go out at once
 * within Notify, which is why the tests can compare without running the engine.
 */
#include "game/base/kernel/bus/MessageBus.h"

namespace game {
namespace {

struct Ping {
    int number = 0;
};
struct LoudPing : Ping {};
struct Pong {};

class Listener : public virtual Object {
public:
    void OnPing(const Ping& ping) { heard += std::to_string(ping.number); }
    void OnPong(const Pong&) { heard += "p"; }

    std::string heard;
};

class MessageBusTest : public testing::Test {
protected:
    // The handler writes into the fixture's string, so it must not be called after the fixture is
    // gone.
    Action<const Ping&> Writing(char letter) {
        return Unowned([this, letter] { order += letter; });
    }

    MessageBusController bus;
    std::string order;
};

TEST_F(MessageBusTest, CallsOncePerSubscriptionToExactlyThatType) {
    Listener listener;
    bus.Subscribe<Ping>({&listener, &Listener::OnPing});
    // OnPing is now subscribed twice, so Ping 1 is heard twice. The derived LoudPing is not heard
    // at all, and the single UnSubscribe below takes away one of the two subscriptions, so Ping 3
    // is heard once.
    bus.SubscribeAll(&listener, &Listener::OnPing, &Listener::OnPong);
    bus.Notify(Ping{1});
    bus.Notify(LoudPing{{2}});
    bus.UnSubscribe<Ping>({&listener, &Listener::OnPing});
    bus.Notify(Ping{3});
    bus.Notify(Pong{});
    bus.UnSubscribeAll(&listener);
    bus.Notify(Ping{4});
    bus.Notify(Pong{});
    EXPECT_EQ(listener.heard, "113p");
}

TEST_F(MessageBusTest, DropsAHandlerThatThrowsAndGoesOn) {
    bus.Subscribe<Ping>(Writing('a'));
    bus.Subscribe<Ping>([] { throw Error("broken"); });
    bus.Subscribe<Ping>(Writing('c'));
    // The first round reaches 'c' despite the exception before it. The second no longer calls the
    // broken handler, so there is one fault and not two.
    bus.Notify(Ping{});
    bus.Notify(Ping{});
    EXPECT_EQ(order, "acac");
    EXPECT_EQ(Faults::Take().Count(), 1);
}

TEST_F(MessageBusTest, ChangesDuringACallShowFromTheNextOne) {
    const auto leaving = Writing('l');
    bus.Subscribe<Ping>(Unowned([&] {
        // The handler 'l' is still called in the round that removes it, and 'n' waits for the
        // second round. That round adds another 'n', which is not heard yet either.
        bus.UnSubscribe<Ping>(leaving);
        bus.Subscribe<Ping>(Writing('n'));
    }));
    bus.Subscribe<Ping>(leaving);
    bus.Notify(Ping{});
    bus.Notify(Ping{});
    EXPECT_EQ(order, "ln");
}

TEST_F(MessageBusTest, GlobalHandlersGoFirstAndAClearEndsBothKinds) {
    bus.Subscribe<Ping>(Writing('l'));
    bus.SubscribeToGlobalBus<Ping>(Writing('g'));
    // This subscription is made during ClearAll and must survive it, so the event has to come
    // after the removal.
    bus.Cleared().Add(Unowned([&] { bus.Subscribe<Ping>(Writing('r')); }));
    bus.Notify(Ping{});
    bus.ClearAll();
    bus.Notify(Ping{});
    EXPECT_EQ(order, "glr");
}

TEST_F(MessageBusTest, ASubscriptionDoesNotKeepItsReceiver) {
    Ref<Listener> listener = New<Listener>();
    const Weak<Listener> watcher = listener;
    bus.Subscribe<Ping>({listener, &Listener::OnPing});
    // This was the last strong reference besides whatever the bus holds, so the watcher would stay
    // set if the bus kept its receivers alive.
    listener = nullptr;
    Engine::Current().Step();
    bus.Notify(Ping{});
    EXPECT_FALSE(watcher);
}

} // namespace
} // namespace game
