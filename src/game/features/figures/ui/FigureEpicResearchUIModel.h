#pragma once

#include "game/ui/effects/FigureWidget.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class PremiumResearchStaticModel;

/// The figure of a research, on the pedestal of its tier.
class FigureEpicResearchUIModel : public IFigureUIModel {
public:
    static void Describe(Type<FigureEpicResearchUIModel>& type);

    explicit FigureEpicResearchUIModel(const Ref<PremiumResearchStaticModel>& research) : _research(research) {}

    Ref<Sprite> BaseIcon() const override;
    Ref<Sprite> FigureIcon() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<PremiumResearchStaticModel> _research;
};

} // namespace game
