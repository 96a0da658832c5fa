#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace game {

class BoostersSystem;
class UIGalvoraBoosterModel;

/// Hears the use of a park booster.
class IGalvoraBoosterInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeGalvoraBoosterItem(const std::string& boosterItemId) = 0;
    virtual void OnGalvoraBoosterUse() = 0;
};

/// A park booster in the inventory, with a button that uses it.
class GalvoraBoosterInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<GalvoraBoosterInventoryWidget>& type);

    void SetData(const Ref<UIGalvoraBoosterModel>& boosterUIModel,
                 const Ref<IGalvoraBoosterInventoryWidgetEventsListener>& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;
    void DisposeInternal() override;

private:
    Inject<BoostersSystem> _boostersSystem;
    Ref<UIGalvoraBoosterModel> _boosterUIModel;
    Weak<IGalvoraBoosterInventoryWidgetEventsListener> _listener;
};

} // namespace game
