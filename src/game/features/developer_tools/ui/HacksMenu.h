#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class BaseWidget;
class IAnalyticsProvider;
class MultipliersShortcutsWidget;
class SaveSystem;

/// The testers' menu of cheats. It drives whatever widgets its prefab holds, and saves the park as it closes.
class HacksMenu : public MarketMenu {
public:
    static void Describe(Type<HacksMenu>& type);

    bool HideCameraOnShow() const override { return false; }

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;

private:
    void ForEachWidget(void (BaseWidget::*step)());

    Inject<SaveSystem> _saveSystem;
    Inject<IAnalyticsProvider> _analyticsProvider;
    List<Ref<BaseWidget>> _widgets;
    Ref<MultipliersShortcutsWidget> _multipliersWidget;
};

} // namespace game
