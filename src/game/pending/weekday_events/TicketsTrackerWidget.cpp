// Not built yet: what the HUD shows of the minigames and their tickets.

#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class PendingMinigamesUIService : public IMinigamesUIService {
public:
    Ref<Sprite> GetMinigameAccessIcon(const std::string& minigameId) const override { return nullptr; }
};

} // namespace

BIND_UI_SERVICE(IMinigamesUIService, PendingMinigamesUIService);

REGISTER(TicketsTrackerWidget);

Node& TicketsTrackerWidget::TicketIcon() const {
    return GetNode();
}

} // namespace game
