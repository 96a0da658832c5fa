/*
 * Collects binder functions and runs them on a container in the order in which they were added.
 */
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {
namespace {

// The list is built on first use, so `Add` can run during static initialisation, whatever the
// order of the source files.
List<UIServices::Binder>& Binders() {
    static List<UIServices::Binder> binders;
    return binders;
}

} // namespace

bool UIServices::Add(Binder binder) {
    Binders().Add(binder);
    return true;
}

void UIServices::InstallBindings(Container& container) {
    for (const Binder bind : Binders()) {
        bind(container);
    }
}

} // namespace game::ui
