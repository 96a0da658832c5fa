#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;

/// Keeps the decoration scene of the current evolution loaded on top of the park.
class MarketDecorationService : public virtual Object {
public:
    static void Describe(Type<MarketDecorationService>& type);

    /// Loads nothing when the evolution's scene is there already, but never completes at once.
    Routine TryLoadDecorations(std::string evolutionId, Action<> onCompleted);

    /// Unloads the scene that is there, and loads another.
    Routine LoadDecorations(std::string sceneName);

private:
    Inject<GalvoraGameStaticModelProvider> _galvoraGameStaticModel;
    std::string _lastLoadedDecorations;
};

} // namespace game
