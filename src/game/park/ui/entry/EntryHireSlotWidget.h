#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

/// Hears the button of a lane: it hires one that is not built, and upgrades one that is.
class IEntryHireSlotWidgetEventsListener : public virtual Object {
public:
    virtual void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) = 0;
    virtual void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) = 0;
    virtual void OnHireButtonClicked(const std::string& generatorId, const std::string& upgrade) = 0;
    virtual void OnHireButtonReleased(const std::string& generatorId, const std::string& upgrade) = 0;
};

/// The row of one lane of the entrance.
class EntryHireSlotWidget : public WidgetWithStates<IEntryHireSlotUIModel, IEntryHireSlotWidgetEventsListener> {
protected:
    void SetListenerInternal(const Ref<IEntryHireSlotWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }
};

class EntryHireSlotWidgetPool
    : public WidgetPool<EntryHireSlotWidget, IEntryHireSlotUIModel, IEntryHireSlotWidgetEventsListener> {};

} // namespace game
