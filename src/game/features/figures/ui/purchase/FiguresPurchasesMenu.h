/*
 * Declares a popup that listens both to the machine widgets and to the draft pool, and passes
 * their requests on. It depends on interfaces for its data, while the two child widgets do the
 * drawing.
 */
#pragma once

#include "game/features/figures/ui/draft/FiguresDraftWidgetPool.h"
#include "game/features/figures/ui/machines/ShopGachaWidget.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

class GachaMachinesWidget;
class IFiguresDraftUIService;
class IFiguresPurchasesMenuUIModel;
class IFiguresPurchasesMenuUIService;

/// The machines and the tokens on offer, over the menu of a building.
class FiguresPurchasesMenu : public PopupMenu,
                             public ShopGachaWidget::Listener,
                             public IFiguresDraftWidgetsPoolListener {
public:
    static void Describe(Type<FiguresPurchasesMenu>& type);

    // Public, and usable only after PreShow has supplied the model.
    void Refresh() override;

    void OnSpinButtonClicked(const std::string& spinId) override;
    void OnRerollButtonClicked() override;
    void OnBuyButtonClicked(const std::string& figureId) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void GainFocusInternal() override;

private:
    Inject<IFiguresPurchasesMenuUIService> _uiService;
    Inject<IFiguresDraftUIService> _figuresDraftUIService;
    Ref<GachaMachinesWidget> _machines;
    Ref<Node> _onOffer;
    Ref<FiguresDraftWidgetPool> _draftPool;
    // Replaced each time the menu is about to be shown, and kept while it regains focus.
    Ref<IFiguresPurchasesMenuUIModel> _model;
};

} // namespace game
