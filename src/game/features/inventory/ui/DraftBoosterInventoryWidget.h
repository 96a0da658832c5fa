#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace game {

class DraftBoosterController;

class IDraftBoosterInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeBoosterItem(const std::string& draftBoosterItemId) = 0;
    virtual void OnBoosterUse() = 0;
};

/// The income boosters of one kind that the player holds.
class DraftBoosterInventoryWidget : public ItemInventoryWidget {
public:
    void SetData(DraftBoosterController& boosterController, IDraftBoosterInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    Ref<DraftBoosterController> _boosterController;
    Weak<IDraftBoosterInventoryWidgetEventsListener> _listener;
};

} // namespace game
