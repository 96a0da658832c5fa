#pragma once

#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

/// One plain bus: a list of handlers for each type of event.
class MessageBus : public IMessageBus, public IDisposable {
public:
    template <class T>
    bool Contains() const {
        return handlers.Contains(&typeid(T));
    }

    /// The number of event types that have handlers.
    int Count() const { return handlers.Count(); }

    void UnSubscribeAll(const Object* receiver) override;
    void ClearAll() override { handlers.Clear(); }
    void Clear() { ClearAll(); }
    void Dispose() override { ClearAll(); }

    void AddHandler(const std::type_info& type, const CallbackBase& handler) override;
    void RemoveHandler(const std::type_info& type, const CallbackBase& handler) override;
    void Deliver(const std::type_info& type, const void* event, HandlerCall call) override;

private:
    Map<const std::type_info*, List<CallbackBase>> handlers;
};

/// The bus that the app sees. Each event goes to its global bus first and then to its local one.
class MessageBusController : public IMessageBusGlobalSubscriber, public IDisposable {
public:
    void UnSubscribeAll(const Object* receiver) override;
    void ClearAll() override;
    Event<>& Cleared() override { return _cleared; }
    void ClearLocalBus() { LocalBus.Dispose(); }
    void Dispose() override;

    void AddHandler(const std::type_info& type, const CallbackBase& handler) override;
    void RemoveHandler(const std::type_info& type, const CallbackBase& handler) override;
    void Deliver(const std::type_info& type, const void* event, HandlerCall call) override;

private:
    IMessageBus& Global() override { return GlobalBus; }

    MessageBus GlobalBus;
    MessageBus LocalBus;
    Event<> _cleared;
};

} // namespace game
