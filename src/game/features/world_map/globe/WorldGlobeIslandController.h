/*
 * Declares an island of the globe as a view that knows its id and a controller that owns a map of
 * the island's nodes. Callers of the interface get the model and a plain list of nodes, while
 * showing, selecting and ticking need the concrete controller.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IWorldGlobeEvolutionController;
class IWorldGlobeIslandModel;
class WorldGlobeEvolutionController;

class IWorldGlobeIslandView : public virtual Object {
public:
    virtual std::string IslandId() const = 0;
};

/// The globe as one island shapes it, with that island's nodes below it.
class WorldGlobeIslandView : public Component, public IWorldGlobeIslandView {
public:
    static void Describe(Type<WorldGlobeIslandView>& type);

    std::string IslandId() const override { return _islandId; }

private:
    // Filled in through FIELDS, so it comes from the scene data and not from a constructor.
    std::string _islandId;
};

/// An island of the globe.
class IWorldGlobeIslandController : public virtual Object {
public:
    virtual Ref<IWorldGlobeIslandModel> Model() const = 0;
    virtual List<Ref<IWorldGlobeEvolutionController>> Evolutions() const = 0;
};

class WorldGlobeIslandController : public IWorldGlobeIslandController {
public:
    using EvolutionsByIndex = Map<int, Ref<WorldGlobeEvolutionController>>;

    // SelectEvolution looks nodes up by the keys of the map, so each key has to be the evolution
    // index of its node.
    WorldGlobeIslandController(Ref<WorldGlobeIslandView> view, Ref<IWorldGlobeIslandModel> model,
                               EvolutionsByIndex evolutionControllers);

    Ref<IWorldGlobeIslandModel> Model() const override { return _model; }
    List<Ref<IWorldGlobeEvolutionController>> Evolutions() const override;
    // Gives the concrete controllers, which are needed to force a state. The reference is good
    // only while this controller lives.
    const EvolutionsByIndex& EvolutionControllers() const { return _evolutionControllers; }

    /// Its nodes are refreshed only now.
    void Show();
    void Hide();
    void SelectEvolution(int evolutionIndex, bool instantly);
    // Reaches the nodes even after Hide, as no check is made for whether the island is shown.
    void Tick(float deltaTime);

private:
    Ref<WorldGlobeIslandView> _view;
    Ref<IWorldGlobeIslandModel> _model;
    EvolutionsByIndex _evolutionControllers;
};

} // namespace game
