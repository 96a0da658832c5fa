/*
 * Adapts an event's data on a track to the models that the ticket and its tag read. Values are
 * fetched from the data on each call, so a widget sees changes without a new model.
 */
#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"

#include "game/features/prizes/PassTiers.h"
#include "game/features/store/ui/IInAppsUIService.h"

namespace game {

namespace {

class PassTicketTagWidgetUIModel : public IPassTicketTagWidgetUIModel {
public:
    static void Describe(Type<PassTicketTagWidgetUIModel>& type) { INJECT(_inAppsUIService); }
    explicit PassTicketTagWidgetUIModel(const Ref<IPassTicketData>& data) : _data(data) {}

    std::string TierId() const override { return _data->TierId(); }
    eState State() const override { return _data->TagState(); }
    int AlertAmount() const override { return _data->AlertAmount(); }

    std::string Price() const override {
        // The free track has no product to look up, so the store service is not asked.
        return TierId() == PassTiers::Free ? "-" : _inAppsUIService->GetInAppPrice(_data->InAppId());
    }

private:
    Inject<IInAppsUIService> _inAppsUIService;
    Ref<IPassTicketData> _data;
};

} // namespace

REGISTER(PassTicketTagWidgetUIModel);

DESCRIBE(PassTicketWidgetUIModel) {
    INJECT(_container);
}

IPassTicketTagWidgetUIModel::eState IPassTicketData::TagState() const {
    using enum IPassTicketTagWidgetUIModel::eState;
    // Buying comes before claiming: a track that can be bought with 3 prizes waiting gives
    // PURCHASE, and the 3 still reaches the tag through AlertAmount.
    if (CanBeBought()) {
        return PURCHASE;
    }
    return AlertAmount() > 0 ? CLAIM : NONE;
}

Ref<IPassTicketTagWidgetUIModel> PassTicketWidgetUIModel::TicketTagModel() const {
    return _container->Create<PassTicketTagWidgetUIModel>(_data);
}

} // namespace game
