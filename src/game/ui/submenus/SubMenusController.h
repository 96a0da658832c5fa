#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class ISubMenuListener;
class ISubMenuUIModel;
class ISubMenuView;

/// Owns the pages below it, which are the views behind a menu's tabs, and shows one at a time.
class SubMenusController : public BaseWidget {
public:
    /// Each view takes the first model, or listener, that suits it.
    void SetData(const List<Ref<ISubMenuUIModel>>& models);
    void SetListener(const List<Ref<ISubMenuListener>>& listeners);

    /// Only refreshes the view that is shown already.
    void SelectSubMenu(int index);

    /// For its menu to call when that starts to hide.
    void PreHide();

    Ref<ISubMenuView> CurrentSubMenu() const { return _currentSubMenu; }
    int CurrentSubMenuIndex() const;
    const List<Ref<ISubMenuView>>& SubMenus() const { return _subMenus; }

protected:
    virtual void SelectSubMenuInternal(int index) {}

    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;
    void OnDisable() override;

    Ref<ISubMenuView> _currentSubMenu;

private:
    void RestartSequence();

    List<Ref<ISubMenuView>> _subMenus;
    Sequence _sequence;
};

} // namespace game
