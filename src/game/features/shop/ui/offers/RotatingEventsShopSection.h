/*
 * Declares a shop section around a single offer widget; it hides itself while the offer is
 * inactive and listens to the widget's clicks.
 */
#pragma once

#include "game/features/shop/ui/ShopOfferWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

class IQuestRelatedRotatingEventUIService;
class RotatingEventsUIService;

/// The pass of the event whose island the player is on.
class RotatingEventsShopSection : public ShopSectionWidget, public IShopOfferWidgetEventListener {
public:
    static void Describe(Type<RotatingEventsShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::ROTATING_EVENTS; }
    void OnOfferClicked(ShopOfferWidget& offer) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _eventUiService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    // One widget serves across refreshes; it is given a new model only while the offer is active.
    Ref<ShopOfferWidget> _shopOfferWidget;
};

} // namespace game
