/*
 * Declares a menu that keeps no sale data besides its model. OfferId, Refresh and the tick all
 * read from that model, while purchases go through the injected service.
 */
#pragma once

#include "engine/ui/layout/LayoutGroup.h"
#include "game/features/offers/sales/ui/SaleOfferMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GachaItemWidgetPool;
class InAppOfferButton;
class IWeekendSaleOfferMenuUIModel;
class IWeekendSaleOfferMenuUIService;

/// Offers the one pack of the weekend's sale that suits the player.
class WeekendSaleOfferMenu : public SaleOfferMenu {
public:
    static void Describe(Type<WeekendSaleOfferMenu>& type);

    // Only stores the model and draws nothing. It has to be called with a non-null model before
    // the menu is shown or asked for its OfferId.
    void SetData(const Ref<IWeekendSaleOfferMenuUIModel>& model) { _model = model; }
    std::string OfferId() const override;
    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

    Inject<IWeekendSaleOfferMenuUIService> _menuService;
    Ref<Label> _timeLeftLabel;
    Ref<GachaItemWidgetPool> _gachaItemWidgetPool;
    // Its side padding changes with the number of gacha widgets.
    Ref<LayoutGroup> _gachaItemsLayoutGroup;
    Ref<InAppOfferButton> _inAppOfferButton;
    Ref<IWeekendSaleOfferMenuUIModel> _model;
};

} // namespace game
