#pragma once

#include "game/features/evolution/ui/IncrementalEvolutionParksWidget.h"
#include "game/features/evolution/ui/IncrementalEvolutionWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class ScrollRect;
}

namespace game {

class ConstructionTimeUseCases;
class IEvolutionUIService;
class IResourcesUIService;
class MarketSystem;

/// The road of the park: the evolutions of this island, then the next island. Both are bought here.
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
    void OnEvolve(int evolutionIndex);
    void OnBuyPark(int parkIndex);
    bool TryAskToFinishConstructions();

    Inject<MarketSystem> marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<ConstructionTimeUseCases> _constructionTimeUseCases;

    Ref<Image> _headerImage;
    Ref<Node> _cardTemplate;
    List<Ref<IncrementalEvolutionWidget>> _widgets;
    Ref<ScrollRect> _scrollView;
    Ref<Node> commingSoonTab;
};

} // namespace game
