/*
 * Fills a menu with two pictures of the ride tied to the current event whenever the menu is about
 * to show, and gives the UI system the call that opens it.
 */
#include "engine/ui/graphics/Image.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Tells how an event is played.
class QuestRotatingEventInfoMenu : public MarketMenu {
public:
    static void Describe(Type<QuestRotatingEventInfoMenu>& type) {
        INJECT(_uiService);
        FIELDS(_rideDioramaImage, _rideIconImage);
    }

protected:
    void PreShow() override {
        MarketMenu::PreShow();
        // One id feeds both lookups, so the two pictures match; it is read at each showing, so a
        // change of event in between is picked up.
        const std::string rideId = _uiService->GetCurrentEventTokenGeneratorId();
        _rideDioramaImage->SetSprite(_uiService->GetEventRideSprite(rideId));
        _rideIconImage->SetSprite(_uiService->GetEventRideSmallSprite(rideId));
    }

private:
    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Ref<Image> _rideDioramaImage;
    Ref<Image> _rideIconImage;
};

REGISTER(QuestRotatingEventInfoMenu);

void GalvoraUISystem::ShowQuestRotatingEventInfoMenu() {
    ShowMenu(GetMenu<QuestRotatingEventInfoMenu>());
}

} // namespace game
