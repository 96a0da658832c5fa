/*
 * Shows a card for each built ride and reuses the cards between showings. ShowInternal takes the
 * rides in the order of RidesByArena, finds or creates a card for each, then marks the extremes
 * and subscribes the cards.
 */
#include "game/park/ui/office/OfficeManagerStatsProductsList.h"

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/MarketModel.h"
#include "game/park/ui/statistics/ParkFigures.h"

namespace game {

DESCRIBE(OfficeManagerStatsProductsList) {
    INJECT(_diContainer);
    FIELDS(_container);
    OPTIONAL_FIELDS(_template);
}

void OfficeManagerStatsProductsList::InitializeInternal() {
    _cards = _container->GetComponentsInChildren<Card>(Inactive::Include);
    for (const Ref<Card>& card : _cards) {
        card->GetNode().SetActive(false);
    }
    if (!_template) {
        // Without a template of its own, the list needs at least one card under the container.
        _template = _cards.First();
    }
}

void OfficeManagerStatsProductsList::ShowInternal(const Ref<MarketModel>& market) {
    List<Ref<Card>> shown;
    for (const Ref<GeneratorModelBase>& ride : ParkFigures::RidesByArena(*market->currentIslandModel())) {
        if (!ride->IsBuilt()) {
            continue;
        }
        const Ref<Card> card = ProvideCard(ride->id);
        card->Show(ride);
        // Clears the mark of the last showing, since MarkBestAndWorst touches only two cards.
        card->AsNormalProduct();
        // Moving each card to the end in turn leaves the shown ones in the order of the rides.
        card->GetNode().SetAsLastSibling();
        card->GetNode().SetActive(true);
        shown.Add(card);
    }
    MarkBestAndWorst(shown);
    // Comes last, so that cards created above are already in _cards.
    SubscribeToEvents();
}

Ref<OfficeManagerStatsProductOverview> OfficeManagerStatsProductsList::ProvideCard(const std::string& rideId) {
    Ref<Card> card = _cards.FindOrDefault([&](const Ref<Card>& each) { return each->RideId() == rideId; });
    if (!card) {
        card = Instantiate(_template, _container, _diContainer);
        _cards.Add(card);
    }
    return card;
}

void OfficeManagerStatsProductsList::MarkBestAndWorst(const List<Ref<Card>>& cards) {
    const auto income = [](const Ref<Card>& card) { return card->Model()->TotalProductionPerMinute(); };
    const auto best = std::ranges::max_element(cards, {}, income);
    const auto worst = std::ranges::min_element(cards, {}, income);
    // The iterators are equal for an empty list, for a single card and when all incomes are the
    // same, and then nothing is marked. With incomes of 5, 9 and 2 the second card is best and the
    // third worst.
    if (best != worst) {
        (*best)->AsBestProduct();
        (*worst)->AsWorstProduct();
    }
}

void OfficeManagerStatsProductsList::SubscribeToEventsInternal() {
    for (const Ref<Card>& card : _cards) {
        card->SubscribeToEvents();
    }
}

void OfficeManagerStatsProductsList::UnSubscribeToEventsInternal() {
    for (const Ref<Card>& card : _cards) {
        card->UnSubscribeToEvents();
    }
}

} // namespace game
