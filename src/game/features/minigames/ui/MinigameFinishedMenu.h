#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class IMinigamesFinishedUIService;

/// Says that an event has been won, or that its time is over. Closing it closes all menus.
class MinigameFinishedMenu : public PopupMenu {
public:
    static void Describe(Type<MinigameFinishedMenu>& type);

    void SetData(const std::string& weekdayEventId) { _weekdayEventId = weekdayEventId; }
    void OnCloseButtonClicked() override;

protected:
    void PreShow() override;

private:
    Inject<IMinigamesFinishedUIService> _menuService;
    Ref<Label> _completedDescLabel;
    List<Ref<Image>> _eventIcons;
    Ref<Node> _completedContent;
    Ref<Node> _timesUpContent;
    std::string _weekdayEventId;
};

} // namespace game
