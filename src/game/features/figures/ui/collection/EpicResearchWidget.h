#pragma once

#include "game/features/figures/ui/collection/EpicResearchWidgetBase.h"

namespace engine {
class Material;
} // namespace engine

namespace game {

class FigureWidget;
class IEpicResearchesUIService;
class MarketButton;

/// A figure on the collection's shelf, grey until it is owned.
class EpicResearchWidget : public EpicResearchWidgetBase {
public:
    static void Describe(Type<EpicResearchWidget>& type);

    /// It is given the id of the research.
    void SetClickCallback(const Action<const std::string&>& callback) { _onPurchaseCompleted = callback.Weakly(); }

    /// The first, until it is owned.
    int Level() const { return Progress().ShownLevel(); }

protected:
    void SubscribeToEventsInternal() override;
    void RefreshData() override;
    void SetColorsAsNotPurchased() override;
    void SetColorsAsPurchased() override;
    void SetStaticModelInternal() override;

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Ref<FigureWidget> _figureWidget;
    Ref<Material> _grayMaterial;
    Ref<Material> _uiMaterial;
    Ref<MarketButton> _openButton;
    Action<const std::string&> _onPurchaseCompleted;
};

} // namespace game
