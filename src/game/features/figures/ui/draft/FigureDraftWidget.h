/*
 * Declares a card that shows a figure's offer and passes the wish to buy on to a listener.
 */
#pragma once

#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class EpicResearchWidgetNew;
class GalvoraButton;

// Names the figure by id only; the amount and price shown on the card are not passed on, so
// whoever handles the tap works out the amount again.
class IFigureDraftWidgetListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& figureId) = 0;
};

/// The card of a figure whose tokens are on offer.
class FigureDraftWidget : public BaseWidgetOf<IFigureDraftWidgetModel, IFigureDraftWidgetListener> {
public:
    static void Describe(Type<FigureDraftWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<EpicResearchWidgetNew> _figureWidget;
    Ref<GalvoraButton> _buyButton;
    Ref<Label> _draftAmount;
    Ref<Label> _priceLabel;
    Ref<Label> _generatorName;
    Ref<Image> _generatorIcon;
};

} // namespace game
