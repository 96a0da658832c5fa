#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Sprite;
}

namespace game {

/// What the menus ask about the minigames.
class IMinigamesUIService : public virtual Object {
public:
    virtual Ref<Sprite> GetMinigameAccessIcon(const std::string& minigameId) const = 0;
};

class TicketsTrackerWidgetUIModel : public virtual Object {};

/// The count of the minigames' tickets.
class TicketsTrackerWidget : public BaseWidgetOf<TicketsTrackerWidgetUIModel> {
public:
    Node& TicketIcon() const;
};

} // namespace game
