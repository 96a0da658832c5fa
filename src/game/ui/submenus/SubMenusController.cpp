/*
 * Collects the pages below its node and switches between them through one sequence. SelectSubMenu
 * lets the old page hide before the new one shows, while subscriptions and ticks go to the current
 * page alone. Initialization must come first, because SetData and SetListener work on the
 * collected list. Before a new change is queued, the running one is completed, so two changes
 * never overlap.
 */
#include "game/ui/submenus/SubMenusController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

REGISTER(SubMenusController);

void SubMenusController::InitializeInternal() {
    // Pages are usually inactive until shown, so a search without the inactive ones could miss
    // them.
    _subMenus = GetNode().GetComponentsInChildren<ISubMenuView>(Inactive::Include);
    for (const Ref<ISubMenuView>& view : _subMenus) {
        view->Initialize();
    }
    // Makes the first page current without showing it. Selecting index 0 afterwards finds it
    // current but, if it is not visible, still goes on to show it.
    _currentSubMenu = _subMenus.First();
}

void SubMenusController::DisposeInternal() {
    for (const Ref<ISubMenuView>& view : _subMenus) {
        view->Dispose();
    }
}

void SubMenusController::SetData(const List<Ref<ISubMenuUIModel>>& models) {
    for (const Ref<ISubMenuView>& view : _subMenus) {
        // Any stops at the first model that the view accepts, so the order of the list matters
        // when several would suit. A view that accepts none is logged and the loop goes on.
        if (!models.Any([&](const Ref<ISubMenuUIModel>& model) { return view->TrySetData(model); })) {
            const ISubMenuView& page = *view;
            Debug::LogError("Submenu " + ClassName(typeid(page)) + " does not have a proper Model. " +
                            "CHECK model specified in menu and list passed by parameters");
        }
    }
}

void SubMenusController::SetListener(const List<Ref<ISubMenuListener>>& listeners) {
    for (const Ref<ISubMenuView>& view : _subMenus) {
        const Ref<ISubMenuViewWithListener> page = view.As<ISubMenuViewWithListener>();
        // Views that take no listener fail the cast and are skipped without an error.
        if (page && !listeners.Any([&](const Ref<ISubMenuListener>& it) { return page->TrySetListener(it); })) {
            const ISubMenuView& unserved = *page;
            Debug::LogError("Submenu " + ClassName(typeid(unserved)) + " does not have a proper Listener. " +
                            "CHECK listened specified in menu and list passed by parameters");
        }
    }
}

void SubMenusController::SelectSubMenu(int index) {
    SelectSubMenuInternal(index);
    RestartSequence(); // First, so that a page which is still fading out counts as hidden.
    // An index outside the list gives a null view: the current page is then hidden, nothing is
    // shown and no page is current.
    const Ref<ISubMenuView> view = _subMenus.HasIndex(index) ? _subMenus[index] : nullptr;
    if (view && view == _currentSubMenu && view->IsVisible()) {
        view->Refresh();
        return;
    }
    const Ref<ISubMenuView> previous = std::exchange(_currentSubMenu, view);
    // The previous page can be the chosen one when it is current but hidden; it then needs no
    // hiding first.
    if (previous && previous != view) {
        _sequence.Append(previous->Hide());
    }
    if (view) {
        _sequence.Append(view->Show());
    }
}

void SubMenusController::PreHide() {
    // Completes a change still in progress, so that the hiding starts from a settled page. The
    // page stays current, and can be shown again by the same index.
    RestartSequence();
    if (_currentSubMenu) {
        _sequence.Append(_currentSubMenu->Hide());
    }
}

void SubMenusController::RestartSequence() {
    // Completed with its callbacks and not just killed, so that pages get the final steps of their
    // hiding or showing.
    _sequence.Complete(Callbacks::Run);
    _sequence = NewSequence().SetLink(*this);
}

int SubMenusController::CurrentSubMenuIndex() const {
    return _subMenus.IndexOf(_currentSubMenu);
}

void SubMenusController::SubscribeToEventsInternal() {
    if (_currentSubMenu) {
        _currentSubMenu->SubscribeToEvents();
    }
}

void SubMenusController::UnSubscribeToEventsInternal() {
    if (_currentSubMenu) {
        _currentSubMenu->UnSubscribeToEvents();
    }
}

void SubMenusController::TickInternal(float deltaTime) {
    if (_currentSubMenu) {
        _currentSubMenu->Tick(deltaTime);
    }
}

/// A page that still counted as shown would only be refreshed when its menu comes back, maybe over another park.
void SubMenusController::OnDisable() {
    // Pending steps are finished before the page is hidden, since a show still in progress could
    // otherwise make it visible again.
    RestartSequence();
    if (_currentSubMenu) {
        _currentSubMenu->HideInstantly();
    }
}

} // namespace game
