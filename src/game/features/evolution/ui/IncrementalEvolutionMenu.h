#pragma once

#include "game/features/evolution/ui/IncrementalEvolutionParksWidget.h"
#include "game/features/evolution/ui/IncrementalEvolutionWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class ScrollRect;
}

namespace game {

class IEvolutionUIService;
class IResourcesUIService;
class MarketSystem;
class ParkExpansionUseCases;

/// The road of the park: the evolutions of this island, then the next island. Both are bought here, with money in hand.
/// The world map takes its place where there is one.
class IncrementalEvolutionMenu : public MarketMenu {
public:
    static void Describe(Type<IncrementalEvolutionMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void Refresh() override;

protected:
    void PreShow() override;
    void PreHide() override;

private:
    void SetDataParksTab();
    IncrementalEvolutionWidget& CardAt(int position);
    EvolutionParkSetup ParkSetupOf(int parkIndex);
    EvolutionParkSetup::eState StateOf(int parkIndex) const;
    void OnEvolve(int evolutionIndex);
    void OnBuyPark(int parkIndex);

    Inject<MarketSystem> marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<ParkExpansionUseCases> _expansion;

    Ref<Image> _headerImage;
    Ref<Node> _cardTemplate;
    List<Ref<IncrementalEvolutionWidget>> _widgets;
    Ref<ScrollRect> _scrollView;
    Ref<Node> commingSoonTab;
};

} // namespace game
