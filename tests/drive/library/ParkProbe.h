#pragma once

#include "drive/library/Driver.h"
#include "engine/scene/Scene.h"

namespace drive {

/// All that the driver knows of the game itself. It only looks, and changes nothing.
class ParkProbe {
public:
    /// A service of the park's scene or of the app; empty while there is none.
    template <class T>
    static engine::Ref<T> Service() {
        return ParkContainer().TryResolve<T>();
    }
    static engine::Container& ParkContainer();

    /// The park runs and the splash screen is gone.
    static bool IsPlayable();

    /// The name of the screen that has stopped the boot, if one has.
    static std::optional<std::string> ErrorScreen();

    /// Names the tasks that have not completed.
    static std::string DescribeBoot();

    /// Popups and menus, top first.
    static engine::List<std::string> OpenMenus();

    /// With the engine's screen points, which count from the bottom.
    static engine::List<Target> TappableObjects();
    static engine::Json State();

    /// The name of the tutorial that is playing, or an empty text.
    static std::string Tutorial();
    /// The screen point at which a tutorial waits for a tap: on its dialog, or under one of its hands.
    static std::optional<engine::Vec2> Hand();
};

} // namespace drive
