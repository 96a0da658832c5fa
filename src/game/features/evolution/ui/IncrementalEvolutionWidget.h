/*
 * Declares the card that joins an island's head to the list of its evolutions. The menu calls
 * SetData to fill it, Refresh to update prices and FocusElement to find where to scroll. Both
 * nested widgets get their data from the one stored setup, and the purchase callback for
 * evolutions is passed down alongside it.
 */
#pragma once

#include "game/features/evolution/ui/IncrementalEvolutionLevelsWidget.h"
#include "game/features/evolution/ui/IncrementalEvolutionParksWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class RectTransform;
}

namespace game {

class GalvoraUISystem;
class IAssetProvider;
class IColorLibrary;
class IEvolutionUIService;
class IResourcesUIService;
class MarketSystem;
class ParallaxEffect;

/// The card of an island. That of the current one also lists its evolutions.
class IncrementalEvolutionWidget : public BaseWidget {
public:
    static void Describe(Type<IncrementalEvolutionWidget>& type);

    void SetData(const EvolutionParkSetup& setup, const Action<int>& onEvolve);
    /// Lets its prices follow the player's money.
    void Refresh();
    /// What the menu scrolls to when it opens.
    const RectTransform& FocusElement() const;

private:
    // Compares two indexes inside _setup, so it is meaningful only after SetData.
    bool IsCurrentPark() const;
    void SetDataLevelsTab(const Action<int>& onEvolve);
    void ShowMoneyInHeader(int index) const;
    IncrementalEvolutionLevelsWidget& LevelWidgetAt(int position);
    EvolutionLevelSetup LevelSetupOf(int index, const Action<int>& onEvolve) const;

    Inject<Container> _diContainer;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IColorLibrary> _colorLibrary;
    Inject<IResourcesUIService> _resourcesUIService;

    Ref<Node> _nextLevelRoad;
    Ref<ParallaxEffect> _parallax;
    Ref<Image> _parallaxImage;
    Ref<IncrementalEvolutionParksWidget> _parkWidget;
    Ref<Image> _backgroundImage;
    Ref<Node> _levelsContainer;
    Ref<Node> _evenLevelTemplate;
    Ref<Node> _oddLevelTemplate;

    // Indexed by position on the road, not by evolution index. It grows and does not shrink, so it
    // can hold hidden widgets beyond the current count.
    List<Ref<IncrementalEvolutionLevelsWidget>> _levelWidgets;
    EvolutionParkSetup _setup;
};

} // namespace game
