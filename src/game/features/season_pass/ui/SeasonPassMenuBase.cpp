/*
 * Gives the menus about the current pass their shared behaviour: they look the pass up anew at
 * each call, write its time left and close once it is gone.
 */
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(SeasonPassMenuBase) {
    INJECT(_seasonPassSystem, _marketSystem);
}

void SeasonPassMenuBase::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    // A pass may end while another menu has the focus or a transition runs. The menu then stays
    // and tries again at a later tick.
    if (!CurrentPass() && HasFocus() && !IsTransitioning()) {
        OnCloseButtonClicked();
    }
}

Ref<ISeasonPassEventController> SeasonPassMenuBase::CurrentPass() const {
    return _seasonPassSystem->GetCurrentSeasonPass();
}

std::string SeasonPassMenuBase::TimeLeftText() const {
    return ToPassTime(CurrentPass() ? CurrentPass()->GetTimeLeftActive() : 0);
}

void SeasonPassMenuBase::ShowMoneyOfEveryIsland() {
    if (_marketSystem->Model()->islands.Count() > 1) {
        UiSystem->ShowAllMoneyTypes();
    } else {
        UiSystem->ShowCurrentMoneyType();
    }
}

void SeasonPassMenuBase::Close() {
    // The closing routine is started on the UI system and not on this menu.
    engine::StartRoutine(*UiSystem, UiSystem->CloseMenu(this));
}

std::string ToPassTime(int seconds) {
    // Negative seconds count as none: -5 is written as 0.
    return ToCountdown(std::max(seconds, 0));
}

} // namespace game
