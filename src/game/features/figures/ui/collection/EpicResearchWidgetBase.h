#pragma once

#include "game/features/figures/ResearchProgress.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class IAssetProvider;
class IColorLibrary;
class MarketGameDynamicModel;
class MarketSystem;
class PremiumResearchDynamicModel;
class PremiumResearchStaticModel;
class PremiumResearchSystem;
class StarsLevelWidget;

/// One figure of the collection: its name, level, tokens and bonus.
class EpicResearchWidgetBase : public BaseWidget {
public:
    static void Describe(Type<EpicResearchWidgetBase>& type);

    /// Takes up its records. An unknown id is logged, and leaves it with nothing to show.
    void SetResearch(const std::string& id);
    void SetStaticModel(const std::string& templateId);

    /// Takes up the player's record again.
    void RefreshModels();
    virtual void RefreshVisuals();

protected:
    virtual void RefreshData();
    virtual void SetColorsAsNotPurchased();
    virtual void SetColorsAsPurchased();
    virtual void SetStaticModelInternal() {}

    ResearchProgress Progress() const { return {*_staticModel, _dynamicModel}; }

    Inject<IColorLibrary> _colorLibrary;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<Image> _levelCircle;
    Ref<Label> _bonusLabel;
    Ref<PremiumResearchStaticModel> _staticModel;
    Ref<PremiumResearchDynamicModel> _dynamicModel; ///< Empty while the player has none of it.

private:
    void RefreshProgress();

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameDynamicModel> _marketGameDynamicModel;
    Ref<Label> _levelValueLabel;
    Ref<Label> _progressLabel;
    Ref<Label> _titleLabel;
    Ref<Image> _bonusIcon;
    Ref<Slider> _slider;
    Ref<Node> _sliderSetup;
    Ref<Node> _starsSetup;
    Ref<StarsLevelWidget> _starsWidget;
};

} // namespace game
