#pragma once

#include "game/Game.h"

namespace game {

/// The bindings of the menus' services, which each feature adds from a file of its own with `BIND_UI_SERVICE`.
class UIServices {
public:
    using Binder = void (*)(Container& container);

    static bool Add(Binder binder);
    static void InstallBindings(Container& container);
};

} // namespace game

/// Has the park's scene serve an interface with one object of a class, which is made when it is first needed.
#define BIND_UI_SERVICE(Interface, Class)                                                                              \
    [[maybe_unused]] static const bool ENGINE_JOIN(isBound, __COUNTER__) =                                             \
        ::game::UIServices::Add([](::engine::Container& container) { container.Bind<Interface>().To<Class>(); })
