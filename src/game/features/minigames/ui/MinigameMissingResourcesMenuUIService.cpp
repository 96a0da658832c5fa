/*
 * Supplies the ticket shop popup with its packs, icon and time left, and carries out the purchase.
 * The service looks up the weekday event of a minigame and wraps it in a model, which falls back
 * to neutral values when there is no event.
 */
#include "game/features/minigames/ui/MinigameMissingResourcesMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/minigames/ui/MinigameRankingListWidget.h"
#include "game/features/minigames/ui/MinigamesUISettings.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {
namespace {

constexpr int MostPacks = 3;

} // namespace

DESCRIBE(MinigameMissingResourcesMenuUIModel) {
    INJECT(_shopUIService, _uiSettings);
}

MinigameMissingResourcesMenuUIModel::MinigameMissingResourcesMenuUIModel(Ref<MinigameEventController> event)
    : _event(std::move(event)) {}

Ref<IMinigameRankingListWidgetUIModel> MinigameMissingResourcesMenuUIModel::RankingList() const {
    return New<MinigameRankingListWidgetUIModel>();
}

List<Ref<IInGameUIModel>> MinigameMissingResourcesMenuUIModel::InGameResourceModels() const {
    List<Ref<IInGameUIModel>> packs = _shopUIService->GetInGameUIModels("MINIGAMES_TICKETS");
    // Cuts the list to its first entries: five packs become three, while two stay two. Without the
    // minimum a short list would be asked to grow.
    packs.Resize(std::min(packs.Count(), MostPacks));
    return packs;
}

Ref<Sprite> MinigameMissingResourcesMenuUIModel::MinigameIcon() const {
    // The event is tested first because MinigameId is empty without one, and there would be no
    // settings to look up under that id.
    return _event ? _uiSettings->GetSettings(MinigameId())->cutIcon : nullptr;
}

int MinigameMissingResourcesMenuUIModel::TimeLeft() const {
    return _event ? _event->TimeLeft() : 0;
}

std::string MinigameMissingResourcesMenuUIModel::MinigameId() const {
    return _event ? _event->Model()->StaticModel()->Minigame() : "";
}

DESCRIBE(MinigameMissingResourcesMenuUIService) {
    INJECT(_container, _shopUIService, _uiSystem, _eventUseCases);
}

Ref<IMinigameMissingResourcesMenuUIModel>
MinigameMissingResourcesMenuUIService::GetMenuUIModel(const std::string& minigameId) const {
    return _container->Create<MinigameMissingResourcesMenuUIModel>(
        _eventUseCases->GetWeekdayEventControllerForMinigame(minigameId));
}

void MinigameMissingResourcesMenuUIService::PurchaseInGame(const std::string& inGameId) {
    // Passed on as the purchase's callback instead of being run at once. It closes the menu by
    // name, so a different menu lying on top is not closed in its place.
    const auto close = [this] {
        StartRoutine(*this, _uiSystem->CloseMenu(_uiSystem->GetMenu("MinigameMissingResourcesMenu")));
    };
    _shopUIService->PurchaseInGame(inGameId, {this, close});
}

BIND_UI_SERVICE(IMinigameMissingResourcesMenuUIService, MinigameMissingResourcesMenuUIService);

} // namespace game
