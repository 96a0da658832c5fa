#pragma once

#include "engine/core/Log.h"
#include "engine/scene/Component.h"
#include "engine/ui/events/PointerEvent.h"

namespace engine {

/// The running components of a node that take one kind of pointer event.
template <class Handler>
List<Ref<Handler>> HandlersOn(const Ref<Node>& node) {
    List<Ref<Handler>> handlers;
    if (!node) {
        return handlers;
    }
    for (const Ref<Component>& component : node->Components()) {
        const Ref<Handler> handler = component->IsActiveAndEnabled() ? component.As<Handler>() : nullptr;
        const Ref<IPressable> control = handler ? component.As<IPressable>() : nullptr;
        if (handler && (!control || control->TakesTouches())) {
            handlers.Add(handler);
        }
    }
    return handlers;
}

/// The first node with such a handler, from `node` upwards.
template <class Handler>
Ref<Node> NearestWith(Ref<Node> node) {
    while (node && HandlersOn<Handler>(node).IsEmpty()) {
        node = node->Parent();
    }
    return node;
}

/// Calls the handlers of a node, if there is one. What one of them throws is a fault, and the others still run.
template <class Handler, class... Parameters, class... Args>
void SendTo(const Ref<Node>& node, void (Handler::*method)(Parameters...), Args&... args) {
    for (const Ref<Handler>& handler : HandlersOn<Handler>(node)) {
        if (handler) {
            Guarded("pointer event", [&] { ((*handler).*method)(args...); });
        }
    }
}

} // namespace engine
