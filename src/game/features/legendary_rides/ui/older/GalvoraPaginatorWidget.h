#pragma once

#include "game/ui/widgets/paginators/PaginatorWidget.h"

namespace engine {
class CanvasGroup;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

/// Pages through levels with two arrows, and names the one that it is on.
class GalvoraPaginatorWidget : public IndexPaginatorWidget {
public:
    static void Describe(Type<GalvoraPaginatorWidget>& type);

    bool Interactable() const;
    void SetInteractable(bool isInteractable);

    /// Shows the label and the arrows of the selected page.
    void Refresh();
    void RefreshLevel();
    void RefreshButtonsVisibility();

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<GalvoraButton> _leftButton;
    Ref<GalvoraButton> _rightButton;
    Ref<Label> _levelLabel;
};

} // namespace game
