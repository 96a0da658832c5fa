#pragma once

#include "game/Game.h"

namespace game {

class ConstructionTimeUseCases;
class GalvoraUISystem;

/// The way to an expansion, to the next island or within this one, for every menu that offers it. An expansion starts
/// the park without what is being built, so the player first gets to finish that.
class ParkExpansionUseCases : public virtual Object {
public:
    static void Describe(Type<ParkExpansionUseCases>& type);

    /// Goes ahead at once, or else shows what is being built and forgets `expand`.
    void Expand(const Action<>& expand);

private:
    Inject<ConstructionTimeUseCases> _constructions;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
