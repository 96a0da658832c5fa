#pragma once

#include "game/features/figures/ui/draft/FigureDraftWidget.h"
#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class BackgroundParallax;
class GalvoraButton;

class IFiguresDraftWidgetsPoolListener : public IFigureDraftWidgetListener {
public:
    virtual void OnRerollButtonClicked() = 0;
};

/// The figures on offer, with the time until they change and a button that changes them now.
class FiguresDraftWidgetPool : public WidgetPool<FigureDraftWidget, IFigureDraftWidgetModel> {
public:
    static void Describe(Type<FiguresDraftWidgetPool>& type);

    void SetListener(const Ref<IFiguresDraftWidgetsPoolListener>& listener) { _listener = listener; }
    void SetData(const Ref<IFiguresDraftWidgetsPoolModel>& model);

    /// Deals the cards anew, and frees the reroll button, which a tap has switched off.
    void Refresh();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;
    void SpawnWidgetInternal(FigureDraftWidget& card) override { card.SetListener(_listener); }

private:
    void OnPremiumResearchReroll();

    Ref<BackgroundParallax> _parallax;
    Ref<GalvoraButton> _rerollButton;
    Ref<Label> _rerollTimeLeft;
    Ref<Label> _rerollPiceLabel;
    Weak<IFiguresDraftWidgetsPoolListener> _listener;
    Ref<IFiguresDraftWidgetsPoolModel> _uiModel;
};

} // namespace game
