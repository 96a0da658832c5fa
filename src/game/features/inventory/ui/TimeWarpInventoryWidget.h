#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class GalvoraInGameStaticModel;
class MarketGameStaticModel;
class TimeWarpService;
class UITimeWarpModel;

class ITimeWarpInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) = 0;
    virtual void OnTimeWarpUse() = 0;
};

/// The time warps of one length that the player holds, with the money that one would bring now.
class TimeWarpInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<TimeWarpInventoryWidget>& type);

    void SetData(const GalvoraInGameStaticModel& article, ITimeWarpInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<TimeWarpService> _timeWarpService;
    Ref<Image> _moneyIcon;
    Ref<UITimeWarpModel> _timeWarpUIModel;
    Weak<ITimeWarpInventoryWidgetEventsListener> _listener;
};

} // namespace game
