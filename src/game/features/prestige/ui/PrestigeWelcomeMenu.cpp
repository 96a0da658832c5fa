/*
 * Fills the welcome menu after an evolution and has the starting money claimed as it closes.
 * PreShow fetches the model that every refresh reads, so it has to come before the first Refresh.
 * The model's state chooses both the visible layout and the node from which the money sets out.
 */
#include "game/features/prestige/ui/PrestigeWelcomeMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prestige/ui/PrestigeWelcomeMenuUIService.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/InsistOnMenu.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr int MultiplierDecimals = 3;

} // namespace

DESCRIBE(PrestigeWelcomeMenuStates) {
    FIELDS(state, view);
}

DESCRIBE(PrestigeWelcomeMenu) {
    INJECT(_uiService);
    FIELDS(_evolutionIcon, _dioramaImage, _islandIcon, _evolutionNameLabel, _parkNameLabel, _multiplierLabel,
           _rideNameLabel, _newRide, _sourceInitialMoney, _states);
}

void PrestigeWelcomeMenu::Refresh() {
    RefreshState();
    RefreshName();
    RefreshMultiplier();
    RefreshEvolutionIcons();
}

void PrestigeWelcomeMenu::PreShow() {
    Model = _uiService->GetMenuUIModel();
    Refresh();
}

void PrestigeWelcomeMenu::PreHide() {
    const int state = static_cast<int>(Model->State());
    // The state serves as an index, held to the last entry: with a single node in the list, state
    // 1 falls back to index 0. The list needs at least one entry, since an empty one would give
    // -1.
    _uiService->ClaimInitialMoney(_sourceInitialMoney[std::min(state, _sourceInitialMoney.Count() - 1)]);
}

void PrestigeWelcomeMenu::RefreshState() {
    const ePrestigeWelcomeMenuState state = Model->State();
    // Layouts that don't match are switched off as well, so one left over from an earlier state
    // can't stay visible.
    for (const PrestigeWelcomeMenuStates& layout : _states) {
        layout.view->SetActive(layout.state == state);
    }
}

void PrestigeWelcomeMenu::RefreshName() {
    SetAll(_evolutionNameLabel, Model->EvolutionName());
    SetAll(_parkNameLabel, Model->ParkName());
    SetAll(_rideNameLabel, Model->NewRideName());
    // The ride's name is set whether or not there is a ride; hiding this node is what keeps it
    // from view.
    _newRide->SetActive(Model->HasNewRide());
}

void PrestigeWelcomeMenu::RefreshMultiplier() {
    SetAll(_multiplierLabel,
           NumberUtils::ToReadableValueMaximumDecimals(Model->MultiplierAmount(), MultiplierDecimals));
}

void PrestigeWelcomeMenu::RefreshEvolutionIcons() {
    SetAll(_evolutionIcon, Model->EvolutionIcon());
    SetAll(_dioramaImage, Model->DioramaIcon());
    SetAll(_islandIcon, Model->IslandIcon());
}

void GalvoraUISystem::ShowPrestigeWelcomeMenu(const Action<>& onMenuClosed) {
    auto& menu = GetMenu<PrestigeWelcomeMenu>();
    // The callback belongs to this showing, so it is set before the menu is put up.
    menu.SetData(onMenuClosed);
    InsistOnMenu(*this, menu);
}

} // namespace game
