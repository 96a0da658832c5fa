/*
 * Builds the question whether to finish a ride's construction for gems, and shows it. Cost and
 * remaining time go in both as values of the moment and as functions, so that the menu can read
 * them again while the construction runs on. The market is told to finish only from the
 * confirmation callback, and it receives the caller's own callback along with the ride.
 */
#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/IGeneratorsPurchaseConfirmationDataUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class GeneratorsPurchaseConfirmationDataUIService : public IGeneratorsPurchaseConfirmationDataUIService {
public:
    static void Describe(Type<GeneratorsPurchaseConfirmationDataUIService>& type) {
        INJECT(_assetProvider, _marketSystem, _uiSystem);
    }

    PurchaseConfirmationData GetConfirmationDataCompleteConstructionTime(const std::string& rideId) override {
        // The functions below live on inside the returned data. They hold the market weakly and
        // the id by value, so they neither keep the market alive nor depend on the caller's
        // string.
        const Weak<MarketSystem> market = _marketSystem;
        const auto gems = [market, rideId]() -> double { return market->GetConstructionGemsCost(rideId); };
        const auto timeLeft = [market, rideId] { return ToCountdown(market->GetConstructionRemainingTime(rideId)); };
        // The first text is fixed at the time of this call, while the function passed last can
        // give the current countdown later.
        const auto preview = New<CommonPurchasePreviewWidgetUIModel>(
            _assetProvider->ProvideResourceByName("icon_clock_blue"), timeLeft(),
            _assetProvider->ProvideResourceByName("icon_boost_time_complete"), timeLeft);
        // Designated initialisers must follow the order in which the struct declares its fields,
        // so a new entry cannot be put just anywhere.
        return {
            .title = Localization::Get(LanguageConstants::KEY_CONSTRUCTION_COMPLETE_TIME_CONFIRMATION_TITLE),
            .info = Localization::Get(LanguageConstants::KEY_GET_IT_INSTANTLY_EXCLAMATION),
            .costResource = eResource::GEMS,
            .costAmount = gems(),
            .previewModels = {preview},
            .source = ePurchaseConfirmationSource::RIDE_CONSTRUCTION_TIME,
            .sourceId = rideId,
            .GetPreviewTitle = timeLeft,
            .GetCost = gems,
        };
    }

    void AskToFinishConstruction(const std::string& rideId, const Action<>& onFinished) override {
        // Copies the id and the callback, because the references may be gone by the time the
        // player answers.
        const auto finish = [this, rideId, onFinished] {
            _marketSystem->FinishConstructionWithGems(rideId, onFinished);
        };
        _uiSystem->ShowPurchaseConfirmationMenu(GetConfirmationDataCompleteConstructionTime(rideId), {this, finish});
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

REGISTER(GeneratorsPurchaseConfirmationDataUIService);
BIND_UI_SERVICE(IGeneratorsPurchaseConfirmationDataUIService, GeneratorsPurchaseConfirmationDataUIService);

} // namespace game
