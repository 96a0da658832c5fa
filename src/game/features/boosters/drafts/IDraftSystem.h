#pragma once

#include "game/Game.h"

namespace game {

/// The offers of the shop that change every few hours.
class IDraftSystem : public virtual Object {
public:
    /// Runs before each load.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    /// Initialising has done this already.
    virtual void SubscribeToEvents() = 0;

    /// Ignores an unknown draft.
    virtual void DeserializeController(const std::string& modelId, const Map<std::string, int>& candidates,
                                       int lastResetTimeStamp) = 0;
};

struct GalvoraDraftInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
