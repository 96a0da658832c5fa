#pragma once

#include "game/Game.h"

namespace game {

/// The rules that a park is played by. The save records the number.
enum class eParkModes { DEFAULT, INCREMENTAL };
ENUM_NAMES(eParkModes, DEFAULT, INCREMENTAL);

/// Holds the park's mode: that of new players at first, and then the save's.
class IParkModesSystem : public virtual Object {
public:
    virtual eParkModes CurrentMode() const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void LoadPersistentData(eParkModes mode) = 0;
    virtual eParkModes GeneratePersistentData() const = 0;
};

/// Chooses the mode of a new player.
class IDefaultParkModeService : public virtual Object {
public:
    virtual eParkModes GetDefaultParkMode() const = 0;
};

/// Binds the park's mode.
struct ModesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
