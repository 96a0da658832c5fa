#pragma once

#include "game/Game.h"
#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

class BaseWidget;

/// What menus and widgets have in common: parts that live their owner's life, and subscriptions that end by themselves.
///
///     DESCRIBE(KartCard) {
///         PARTS(_fuelWidget, _buyButton);
///     }
///
///     void KartCard::SubscribeToEventsInternal() {
///         Listen(_buyButton->onClick, {this, &KartCard::OnBuyClicked});
///         Listen(*_bus, &KartCard::OnLapEnded, &KartCard::OnKartSold);
///     }
///
/// The parts are initialised, subscribed and ticked before the owner's hook, and unsubscribed and disposed after it,
/// always in the order of the description.
class UIComponent : public Component {
protected:
    /// Listens until this component is unsubscribed.
    template <class... Args>
    void Listen(Event<Args...>& event, const std::type_identity_t<Action<Args...>>& handler) {
        event.Add(WhileSubscribed(handler));
    }

    /// The same for one kind of event on the bus. The handler takes the event or nothing.
    template <class T>
    void Listen(IMessageBus& bus, const Action<const T&>& handler) {
        bus.Subscribe<T>(WhileSubscribed(handler));
    }

    /// The same for methods of this component, each for the event that it takes.
    template <class... Self, class... T>
    void Listen(IMessageBus& bus, void (Self::*... handlers)(const T&)) {
        (Listen<T>(bus, {static_cast<Self*>(this), handlers}), ...);
    }

    /// Makes a widget that was made on the way a part too, until this component is initialised again.
    void AddPart(BaseWidget& part);

    void InitializeParts();
    void DisposeParts();
    void SubscribeParts();
    /// Also ends all that this component has listened to.
    void UnSubscribeParts();
    void TickParts(float deltaTime);

private:
    /// A subscription ends with its receiver, so these are given one that ends on unsubscribing.
    template <class... Args>
    Action<Args...> WhileSubscribed(const Action<Args...>& handler) {
        return {&SubscriptionsOwner(), [weak = handler.Weakly()](Args... args) { weak(args...); }};
    }

    Object& SubscriptionsOwner();
    void FindParts();

    List<Ref<BaseWidget>> _parts;
    Ref<Object> _subscriptionsOwner;
    bool _arePartsSubscribed = false;
};

} // namespace game

/// Fields that refer to widgets, or to lists of them, which a `UIComponent` then drives. Optional ones may stay
/// unbound.
#define PARTS(...) ENGINE_EACH(GAME_PART, __VA_ARGS__)
#define OPTIONAL_PARTS(...) ENGINE_EACH(GAME_OPTIONAL_PART, __VA_ARGS__)

#define GAME_PART(member) type.Part(#member, ENGINE_MEMBER(member));
#define GAME_OPTIONAL_PART(member) type.Part(#member, ENGINE_MEMBER(member), false);
