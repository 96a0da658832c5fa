#pragma once

#include "game/park/ui/office/OfficeManagerStatsProductOverview.h"
#include "game/ui/widgets/base/DisplayerBase.h"

namespace game {

class MarketModel;

/// A card for each built ride of the island, with the best and the worst marked. A card keeps its ride for good.
class OfficeManagerStatsProductsList : public DisplayerBase<MarketModel> {
public:
    static void Describe(Type<OfficeManagerStatsProductsList>& type);

protected:
    void InitializeInternal() override;
    void ShowInternal(const Ref<MarketModel>& market) override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

private:
    using Card = OfficeManagerStatsProductOverview;

    Ref<Card> ProvideCard(const std::string& rideId);
    static void MarkBestAndWorst(const List<Ref<Card>>& cards);

    Inject<Container> _diContainer;
    Ref<Node> _container;
    Ref<Card> _template; ///< By default the first card under the container.
    List<Ref<Card>> _cards;
};

} // namespace game
