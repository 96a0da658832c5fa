#include "game/features/prestige/ui/PrestigeMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr int MultiplierDecimals = 3;

} // namespace

DESCRIBE(PrestigeMenu) {
    INJECT(_marketSystem, _evolutionUIService, _prestigeService);
    FIELDS(_evolutionIcon, _dioramaImage, _nameLabel, _multiplierLabel);
}

Sequence GalvoraUISystem::ShowPrestigeMenu() {
    PrestigeMenu& menu = GetMenu<PrestigeMenu>();
    menu.GetNode().SetActive(true);
    return menu.Show();
}

Sequence GalvoraUISystem::HidePrestigeMenu() {
    PrestigeMenu& menu = GetMenu<PrestigeMenu>();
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
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        multiplier *= _prestigeService->GetPrestigeMultiplier();
    }
    _multiplierLabel->SetText(NumberUtils::ToReadableValueMaximumDecimals(multiplier, MultiplierDecimals));
}

void PrestigeMenu::RefreshEvolutionIcons(int evolution) {
    _evolutionIcon->SetSprite(_evolutionUIService->GetEvolutionIcon(evolution));
    _dioramaImage->SetSprite(_evolutionUIService->GetEvolutionDioramaIcon(evolution));
}

} // namespace game
