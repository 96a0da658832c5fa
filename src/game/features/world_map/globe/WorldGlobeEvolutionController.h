/*
 * Declares the controller of one node of the globe. Its interface gives out just the model and the
 * view, while forcing a state, refreshing, selecting and ticking need the concrete class.
 */
#pragma once

#include "game/features/world_map/IWorldGlobeSystem.h"

namespace game {

class IWorldGlobeEvolutionModel;
class IWorldGlobeEvolutionView;
class WorldGlobeEvolutionView;

/// A node of the globe.
class IWorldGlobeEvolutionController : public virtual Object {
public:
    virtual Ref<IWorldGlobeEvolutionModel> Model() const = 0;
    virtual Ref<IWorldGlobeEvolutionView> View() const = 0;
};

class WorldGlobeEvolutionController : public IWorldGlobeEvolutionController {
public:
    WorldGlobeEvolutionController(Ref<WorldGlobeEvolutionView> view, Ref<IWorldGlobeEvolutionModel> model);

    Ref<IWorldGlobeEvolutionModel> Model() const override { return _model; }
    Ref<IWorldGlobeEvolutionView> View() const override;

    /// A forced state wins over the model's, and shows from the next refresh.
    eWorldGlobeEvolutionState State() const;
    void SetForcedState(eWorldGlobeEvolutionState state) { _forcedState = state; }
    // Hands the choice back to the model, though the view keeps the forced look until RefreshState
    // runs.
    void RemoveForcedState() { _forcedState.reset(); }
    void RefreshState();

    void Select(bool instantly);
    void Unselect();
    void Tick(float deltaTime);

private:
    // Held as the concrete type, because ShowState, Select and Tick are not part of
    // IWorldGlobeEvolutionView.
    Ref<WorldGlobeEvolutionView> _view;
    Ref<IWorldGlobeEvolutionModel> _model;
    // Empty while the model decides.
    std::optional<eWorldGlobeEvolutionState> _forcedState;
};

} // namespace game
