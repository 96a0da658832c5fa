#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IPermanentBoostersMultiPurposeWidgetUIModel;

class IPermanentBoostersWidgetListener : public virtual Object {
public:
    virtual void OnNoAdsPurchase() = 0;
    virtual void OnQualitySealPurchase() = 0;
    virtual void OnShopButtonClicked() = 0;
};

/// Offers no ads and the quality seal, below a video's reward.
class PermanentBoostersMultiPurposeWidget : public BaseWidget {
public:
    void SetListener(const Ref<IPermanentBoostersWidgetListener>& listener);
    void SetData(const Ref<IPermanentBoostersMultiPurposeWidgetUIModel>& model);
    void SetInAppContext(const std::string& context);
    void Refresh();
};

} // namespace game
