#pragma once

#include "game/ui/facilities/construction/UnderConstructionListeners.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game::park {
class GeneratorModelBase;
}

namespace game::ui {

/// What the popup shows of one ride's construction.
class UnderConstructionPopupWidgetUIModel : public virtual Object {
public:
    explicit UnderConstructionPopupWidgetUIModel(const Ref<GeneratorModelBase>& generator);
};

/// The popup over a ride that is under construction.
class UnderConstructionPopupWidget : public BaseWidgetOf<UnderConstructionPopupWidgetUIModel> {
public:
    void SetListeners(const Ref<IUnderConstructionWidgetEventsListener>& listener,
                      const Ref<IUnderConstructionPopupWidgetEventsListener>& popupListener);

    void Show();
    void Hide();
    void HideInstantly();
    bool IsVisible() const;
    bool IsTransitioningToVisible() const;
    bool IsTransitioningToHidden() const;
    bool IsTransitioning() const { return IsTransitioningToVisible() || IsTransitioningToHidden(); }
};

} // namespace game::ui
