/*
 * Connects the nick menu to the server: it makes the menu's model, suggests a nick and sends the
 * chosen one. The outcome of sending arrives later through one of two callbacks, which either
 * close the menu or show the refusal in it. The menu is looked up in the UI system at that moment,
 * so the service holds no reference to it.
 */
#include "game/features/rotating_events/nick/NickMenuUIService.h"

#include "game/features/rotating_events/nick/NickMenu.h"
#include "game/features/rotating_events/nick/NickMenuUIModel.h"
#include "game/features/rotating_events/ranking/FakeRankingNickService.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

BIND_UI_SERVICE(INickMenuUIService, NickMenuUIService);

DESCRIBE(NickMenuUIService) {
    INJECT(_waitingService, _diContainer, _rankingService, _uiSystem, _nicks);
}

Ref<INickMenuUIModel> NickMenuUIService::GetMenuUIModel() const {
    return _diContainer->Create<NickMenuUIModel>();
}

std::string NickMenuUIService::SuggestNick() const {
    return _nicks->GetFakeNicks(1).First();
}

void NickMenuUIService::SetNick(const std::string& nick) {
    const Action<> onRefused = {this, &NickMenuUIService::OnNickRefused};
    // The nick is captured by value because the caller's string may be gone by the time this runs.
    const auto update = [this, nick, onRefused](const Waiting& waiting) {
        _rankingService->UpdateNick(nick, waiting.Then({this, &NickMenuUIService::OnNickAccepted}),
                                    waiting.Then(onRefused));
    };
    // The same handler serves a refusal by the server and the waiting service's own second
    // callback.
    _waitingService->While({this, update}, onRefused);
}

void NickMenuUIService::OnNickAccepted() {
    StartRoutine(*this, _uiSystem->CloseMenu(_uiSystem->GetMenu<NickMenu>()));
}

void NickMenuUIService::OnNickRefused() {
    _uiSystem->GetMenu<NickMenu>().SetAsValidNick(NickMenu::eNickState::SERVER_ERROR);
}

} // namespace game
