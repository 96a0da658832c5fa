#pragma once

#include "game/ui/menus/MarketMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// The looks of a further menu in the pachinko's scene.
class PachinkoMenuView : public BaseWidget {
public:
    virtual void OnAndroidBackButtonClicked() {}
    virtual void OnCloseButtonClicked() {}
};

/// A menu that drives such a view.
template <class View>
class PachinkoMenuController : public MarketMenu {
public:
    static void Describe(Type<PachinkoMenuController>& type) { PARTS(view); }

    void Refresh() override { view->Tick(Time::DeltaTime()); }

protected:
    Ref<View> view;

private:
    RegisteredTemplate<PachinkoMenuController> _registered;
};

} // namespace game
