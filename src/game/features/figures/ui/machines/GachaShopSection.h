/*
 * Declares a shop section that listens to two sources of clicks at once: machine widgets report
 * the id of a spin, and the draft pool reports rerolls and the id of a figure to buy. Both kinds
 * of report arrive as plain calls on this object, which holds the machines and the pool as its
 * children.
 */
#pragma once

#include "game/features/figures/ui/draft/FiguresDraftWidgetPool.h"
#include "game/features/figures/ui/machines/ShopGachaWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

class GachaMachinesWidget;
class IFiguresDraftUIService;
class IMessageBus;
class PremiumResearchesDraftGridWidget;
class TutorialSystem;

/// The shop's figures: the machines, and the tokens on offer in one of their two looks.
class GachaShopSection : public ShopSectionWidget,
                         public ShopGachaWidget::Listener,
                         public IFiguresDraftWidgetsPoolListener {
public:
    static void Describe(Type<GachaShopSection>& type);

    // A constant, so the section can be identified before it has been initialised or refreshed.
    eShopSection ShopSection() const override { return eShopSection::GACHA; }

    void OnSpinButtonClicked(const std::string& spinId) override;
    void OnRerollButtonClicked() override;
    // Receives an id and not a card, so the handler does not depend on which widget sent it.
    void OnBuyButtonClicked(const std::string& figureId) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    void OnSecondElapsedInternal() override;

private:
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IMessageBus> _messageBus;
    Inject<IFiguresDraftUIService> _figuresDraftUIService;
    Ref<GachaMachinesWidget> _machines;
    Ref<Node> _onOffer;
    Ref<PremiumResearchesDraftGridWidget> _premiumResearchesDraftGridWidget;
    Ref<FiguresDraftWidgetPool> _figuresDraftWidget;
    Ref<Node> _figuresDraftWidgetContent;
};

} // namespace game
