/*
 * Collects binder functions in one list and runs each of them on the container that is given.
 */
#include "game/ui/UIServices.h"

namespace game {
namespace {

List<UIServices::Binder>& Binders() {
    // Made on the first call, so static initialisers in other source files can add to it whatever
    // order they run in.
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

} // namespace game
