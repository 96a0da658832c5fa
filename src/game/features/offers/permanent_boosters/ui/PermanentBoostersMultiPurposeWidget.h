#pragma once

#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class IPermanentBoostersMultiPurposeWidgetEventsListener : public virtual Object {
public:
    virtual void OnNoAdsPurchase() = 0;
    virtual void OnQualitySealPurchase() = 0;
    virtual void OnShopButtonClicked() = 0;
};

/// Offers no ads, the quality seal or the way to the shop, whichever its model names.
class PermanentBoostersMultiPurposeWidget
    : public WidgetWithStates<IPermanentBoostersMultiPurposeWidgetUIModel,
                              IPermanentBoostersMultiPurposeWidgetEventsListener> {
public:
    /// Names the screen in the purchases' reports.
    void SetInAppContext(const std::string& inAppContext);

protected:
    void SetListenerInternal(const Ref<IPermanentBoostersMultiPurposeWidgetEventsListener>& listener) override;
    void RefreshInternal() override;
};

} // namespace game
