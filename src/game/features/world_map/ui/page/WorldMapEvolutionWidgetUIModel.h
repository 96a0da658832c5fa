/*
 * Describes an evolution's page to the widget that draws it, and declares the model behind it. The
 * widget reads names, picture and dots from here, hands EvolutionInfoModel() to its inner panel,
 * and uses the neighbour ids when the page is turned. A model stays with one evolution for life,
 * so showing another takes a new model.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GalvoraGameStaticModelProvider;
class IEvolutionUIService;
class IslandStaticModel;
class IWorldMapEvolutionInfoWidgetUIModel;

/// An evolution's page.
class IWorldMapEvolutionWidgetUIModel : public virtual Object {
public:
    virtual std::string IslandId() const = 0;
    /// The number of its island's pages.
    virtual int IslandLevels() const = 0;
    // Counts from 0, so the island's last page is IslandLevels() - 1.
    virtual int PageIndex() const = 0;
    virtual std::string IslandName() const = 0;
    virtual std::string EvolutionName() const = 0;
    virtual Ref<Sprite> ParkIcon() const = 0;
    // Builds a new model on each call, so hold on to the result.
    virtual Ref<IWorldMapEvolutionInfoWidgetUIModel> EvolutionInfoModel() const = 0;
    // Both wrap around the page's own island.
    virtual std::string NextEvolutionId() const = 0;
    virtual std::string PrevEvolutionId() const = 0;
};

class WorldMapEvolutionWidgetUIModel : public IWorldMapEvolutionWidgetUIModel {
public:
    static void Describe(Type<WorldMapEvolutionWidgetUIModel>& type);

    explicit WorldMapEvolutionWidgetUIModel(std::string evolutionId) : _evolutionId(std::move(evolutionId)) {}

    std::string IslandId() const override;
    int IslandLevels() const override;
    int PageIndex() const override;
    std::string IslandName() const override;
    std::string EvolutionName() const override;
    Ref<Sprite> ParkIcon() const override;
    Ref<IWorldMapEvolutionInfoWidgetUIModel> EvolutionInfoModel() const override;
    std::string NextEvolutionId() const override;
    std::string PrevEvolutionId() const override;

private:
    const IslandStaticModel& Island() const;
    int EvolutionIndex() const;
    // A step may go no lower than minus the number of evolutions, or the index would come out
    // negative.
    std::string NeighbourId(int step) const;

    // Needed to create the panel's model with its own injected services.
    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<IEvolutionUIService> _evolutionUIService;
    std::string _evolutionId;
};

} // namespace game
