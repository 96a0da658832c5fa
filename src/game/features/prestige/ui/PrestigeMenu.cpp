/*
 * Shows and hides the caption for the evolution reached, with its name, pictures and income
 * multiplier. The UI system's two methods pick the menu by the world map test and switch its node
 * on and off around the show and hide sequences. PreShow reads the evolution index once and passes
 * it to the three refreshes, so they all describe the same evolution.
 */
#include "game/features/prestige/ui/PrestigeMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/world_map/ui/prestige/WorldPrestigeMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr int EvolutionMultiplierDecimals = 3;

// Show and hide both resolve the menu here, so the test must give the same answer for both, or the
// wrong menu would be hidden. The cast gives the two branches a common type.
MarketMenu& PrestigeMenuOf(GalvoraUISystem& ui) {
    return TestABUtils::WorldMap() ? static_cast<MarketMenu&>(ui.GetMenu<WorldPrestigeMenu>())
                                   : ui.GetMenu<PrestigeMenu>();
}

} // namespace

DESCRIBE(PrestigeMenu) {
    INJECT(_marketSystem, _evolutionUIService, _prestigeService);
    FIELDS(_evolutionIcon, _dioramaImage, _nameLabel, _multiplierLabel);
}

Sequence GalvoraUISystem::ShowPrestigeMenu() {
    MarketMenu& menu = PrestigeMenuOf(*this);
    menu.GetNode().SetActive(true);
    return menu.Show();
}

Sequence GalvoraUISystem::HidePrestigeMenu() {
    MarketMenu& menu = PrestigeMenuOf(*this);
    // The node is switched off at the end of the hide sequence; doing it at once would take the
    // menu away before the sequence had played.
    return menu.Hide().AppendCallback({&menu, [&menu] { menu.GetNode().SetActive(false); }});
}

void PrestigeMenu::PreShow() {
    const int evolution = _evolutionUIService->CurrentEvolutionIndex();
    RefreshName(evolution);
    RefreshMultiplier(evolution);
    RefreshEvolutionIcons(evolution);
}

void PrestigeMenu::RefreshName(int evolution) {
    _nameLabel->SetText(_evolutionUIService->GetEvolutionName(evolution));
}

void PrestigeMenu::RefreshMultiplier(int evolution) {
    double multiplier = _marketSystem->GetEvolutionMultiplier(evolution);
    // On an event island the prestige multiplier compounds with that of the evolution: 4 and 1.5
    // show as 6.
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        multiplier *= _prestigeService->GetPrestigeMultiplier();
    }
    _multiplierLabel->SetText(NumberUtils::ToReadableValueMaximumDecimals(multiplier, EvolutionMultiplierDecimals));
}

void PrestigeMenu::RefreshEvolutionIcons(int evolution) {
    _evolutionIcon->SetSprite(_evolutionUIService->GetEvolutionIcon(evolution));
    _dioramaImage->SetSprite(_evolutionUIService->GetEvolutionDioramaIcon(evolution));
}

} // namespace game
