#pragma once

#include "game/Game.h"

namespace game {

/// A page of the developers' overlay.
class IGameEditorMenu : public virtual Object {
public:
    /// Its key in the overlay, and the caption of its button.
    virtual std::string name() const = 0;
    virtual bool showInMenuBar() const = 0;

    // It becomes the current page, and stops being it.
    virtual void Enable() = 0;
    virtual void Disable() = 0;

    // In every frame while it is current and the overlay is shown.
    virtual void DrawEditor() = 0;
    virtual void DrawGizmos() = 0;
};

/// The run's one page of a class, made on first use.
template <class Page>
Page& TheGameEditorMenu() {
    struct Holder {
        Ref<Page> page = New<Page>();
    };
    return *PerRun<Holder>().page;
}

} // namespace game
