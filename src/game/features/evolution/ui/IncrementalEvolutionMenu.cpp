/*
 * Builds the road of island cards, the current island first and the next one after it, and turns
 * presses on them into purchases or travel. PreShow sets the header and the cards, then schedules
 * a scroll to the place the player has reached. Each card gets a setup read from the market at
 * that moment, along with callbacks that lead back to OnEvolve and OnBuyPark. Refresh only passes
 * on to the cards and does not rebuild their setups, so a change of island or evolution needs
 * SetDataParksTab again.
 */
#include "game/features/evolution/ui/IncrementalEvolutionMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tween.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/evolution/ParkExpansionUseCases.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/Menu.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

namespace {

/// The cards have been laid out by then.
constexpr float ScrollDelaySeconds = 0.1f;

} // namespace

DESCRIBE(IncrementalEvolutionMenu) {
    INJECT(marketSystem, _evolutionUIService, _resourcesUIService, _expansion);
    FIELDS(_headerImage, _cardTemplate, _scrollView, commingSoonTab);
    PARTS(_widgets);
}

void IncrementalEvolutionMenu::Refresh() {
    for (const auto& card : _widgets) {
        card->Refresh();
    }
}

// The order matters: the current money type is shown first because filling the cards can add
// further money types to the header, and the scroll needs the first card to have its levels.
void IncrementalEvolutionMenu::PreShow() {
    _headerImage->SetSprite(_evolutionUIService->GetIslandIllustration(marketSystem->CurrentIslandModel()->id));
    UiSystem->ShowCurrentMoneyType();
    SetDataParksTab();
    NewSequence()
        .SetId(UIConstants::SequenceId)
        .SetLink(*this)
        .AppendInterval(ScrollDelaySeconds)
        .AppendCallback({this, [this] { ScrollToCenter(*_scrollView, _widgets.First()->FocusElement()); }});
}

// Shows the current money type again, as the cards may have added others while the menu was open.
void IncrementalEvolutionMenu::PreHide() {
    UiSystem->ShowCurrentMoneyType();
}

// Cards are kept between openings and matched by position, so position 0 is the current island and
// position 1, if used, the next.
void IncrementalEvolutionMenu::SetDataParksTab() {
    const int current = marketSystem->GetCurrentIndexIslandPark();
    const bool isLastIsland = current == marketSystem->MaxIslandPark();
    // There is no next island to show after the last one. With a last index of 5, being at 4 gives
    // cards for 4 and 5, and being at 5 gives one card.
    const int count = isLastIsland ? 1 : 2;
    for (int position = 0; position < count; ++position) {
        CardAt(position).SetData(ParkSetupOf(current + position),
                                 Action<int>(this, &IncrementalEvolutionMenu::OnEvolve).Weakly());
    }
    // A card built for an earlier opening stays in the list and is hidden here when it is not
    // needed.
    for (int position = count; position < _widgets.Count(); ++position) {
        _widgets[position]->GetNode().SetActive(false);
    }
    commingSoonTab->SetActive(isLastIsland);
    // Repeated on every call, because a card that CardAt has just instantiated can otherwise end
    // up behind this tab.
    commingSoonTab->SetAsLastSibling();
}

// Adds at most one card per call, so positions have to be asked for in rising order without gaps.
// A reused card is switched on again, since SetDataParksTab may have hidden it.
IncrementalEvolutionWidget& IncrementalEvolutionMenu::CardAt(int position) {
    if (!_widgets.HasIndex(position)) {
        const Ref<Node> node = Instantiate(*_cardTemplate, _widgets.First()->GetNode().Parent(), _container);
        const auto& card = _widgets.Add(node->GetComponent<IncrementalEvolutionWidget>());
        AddPart(*card);
    }
    _widgets[position]->GetNode().SetActive(true);
    return *_widgets[position];
}

// The evolution numbers come from the current island even when parkIndex is the next one. The
// locked head of the next island needs them to tell whether the current island is finished.
EvolutionParkSetup IncrementalEvolutionMenu::ParkSetupOf(int parkIndex) {
    const IslandModel& island = *marketSystem->CurrentIslandModel();
    const int current = marketSystem->GetCurrentIndexIslandPark();
    return {
        .parkId = marketSystem->GetIslandParkId(parkIndex),
        .parkIndex = parkIndex,
        .currentParkIndex = current,
        .priceType = island.id,
        .cost = ToResourceModels(marketSystem->GetIslandParkCost(parkIndex), *_resourcesUIService),
        .image = marketSystem->GetIslandParkImage(parkIndex),
        .parkName = _evolutionUIService->GetIslandName(parkIndex),
        .currentParkName = _evolutionUIService->GetIslandName(current),
        .conditions = marketSystem->GetIslandPendingConditions(parkIndex),
        .state = StateOf(parkIndex),
        .buyParkCallback = Action<int>(this, &IncrementalEvolutionMenu::OnBuyPark).Weakly(),
        .currentEvolutionIndex = island.evolution,
        .levelsCount = island.MaxEvolutionLevel() + 1,
        .levelStartIndex = island.staticModel->evolution_start_index,
    };
}

// The checks run from strongest to weakest: an island already reached stays ReachedPark whatever
// the current island's evolution or the unlock conditions say.
EvolutionParkSetup::eState IncrementalEvolutionMenu::StateOf(int parkIndex) const {
    using enum EvolutionParkSetup::eState;
    if (parkIndex == marketSystem->GetCurrentIndexIslandPark()) {
        return CurrentPark;
    }
    if (marketSystem->HasReachedIsland(marketSystem->GetIslandParkId(parkIndex))) {
        return ReachedPark;
    }
    // Both parts are needed: an unlocked island stays LockedPark until the current one is at its
    // last evolution.
    const bool isOnSale = marketSystem->CurrentIslandModel()->LastEvolutionReached() &&
                          marketSystem->IsIslandUnlockedByIslandParkIndex(parkIndex);
    return isOnSale ? NextPark : LockedPark;
}

void IncrementalEvolutionMenu::OnEvolve(int evolutionIndex) {
    _expansion->Expand({this, [this, evolutionIndex] { marketSystem->BuyEvolution(evolutionIndex); }});
}

// The state is worked out again at the press instead of being taken from the card's setup. A
// reached island is switched to at no cost and returns early, so it does not go on to the payment
// handed to Expand.
void IncrementalEvolutionMenu::OnBuyPark(int parkIndex) {
    if (StateOf(parkIndex) == EvolutionParkSetup::eState::ReachedPark) {
        marketSystem->ChangeIsland(marketSystem->GetIslandParkId(parkIndex));
        return;
    }
    _expansion->Expand({this, [this, parkIndex] { marketSystem->PayIslandUnlockCostByIslandParkIndex(parkIndex); }});
}

// With the world map on, this opens the map at the current evolution and IncrementalEvolutionMenu
// is not requested.
void GalvoraUISystem::ShowIncrementalEvolutionMenu() {
    if (TestABUtils::WorldMap()) {
        ShowWorldMapMenu(_marketSystem->CurrentEvolutionModel()->id);
    } else {
        ShowMenu(GetMenu<IncrementalEvolutionMenu>());
    }
}

} // namespace game
