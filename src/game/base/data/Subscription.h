#pragma once

#include "engine/core/Observable.h"
#include "game/Game.h"

namespace game {

/// An observer's hold on an `Observable`: disposing it ends the notifications.
class Subscription : public IDisposable {
public:
    /// Subscribes to a value that `owner` holds. The observer hears the present value at once.
    template <class T>
    static Ref<IDisposable> To(Observable<T>& value, Object& owner, const Action<T>& observer) {
        value.Subscribe(observer);
        const Action<> end(&owner, [&value, subscribed = observer.Weakly()] { value.Unsubscribe(subscribed); });
        return New<Subscription>(end.Weakly());
    }

    explicit Subscription(Action<> end) : _end(std::move(end)) {}

    void Dispose() override { std::exchange(_end, nullptr)(); }

private:
    Action<> _end;
};

} // namespace game
