/*
 * Binds a notifications service that drops each notice of a used item, whatever the item or the
 * duration.
 */
#include "game/ui/hud/notifications/INotificationsUIService.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

namespace {

class PendingNotificationsUIService : public INotificationsUIService {
public:
    void ShowItemUsedNotification(const std::string& itemId, int duration) override {}
};

} // namespace

BIND_UI_SERVICE(INotificationsUIService, PendingNotificationsUIService);

} // namespace game::ui
