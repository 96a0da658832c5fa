#pragma once

#include "game/Game.h"

namespace game {

class ConstructionTimeUseCases;
class GalvoraUISystem;

/// The way to a purchased expansion, and to the next island from every menu. What is being built would be left behind,
/// so the player first gets to finish that.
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
