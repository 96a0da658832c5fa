/*
 * Declares a card for one kind of draft booster and the listener that carries out its use. The
 * card reads from a controller and sends the booster's id to the listener, without spending
 * anything itself.
 */
#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace game {

class DraftBoosterController;
class DraftBoosterSystem;

class IDraftBoosterInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeBoosterItem(const std::string& draftBoosterItemId) = 0;
    virtual void OnBoosterUse() = 0;
};

/// The income boosters of one kind that the player holds.
class DraftBoosterInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<DraftBoosterInventoryWidget>& type);

    void SetData(DraftBoosterController& boosterController, IDraftBoosterInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Ref<DraftBoosterController> _boosterController;
    // Weak because the listener can be the menu that holds this card, and a strong reference back
    // would form a cycle.
    Weak<IDraftBoosterInventoryWidgetEventsListener> _listener;
};

} // namespace game
