/*
 * Gathers what is shown of a premium ride from its static record, an in-app and the market's
 * controllers. The constructor sets only the record; AssociateInApp adds the in-app and follows
 * its id to the sale, then the sale's id to the sale info. Texts and icon all derive from
 * GeneratorNameKey.
 */
#include "game/features/offers/premium_rides/ui/UIGeneratorPremiumModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {
namespace {

constexpr const char* GENERATOR_LOCALISATION_SHEET_ID = "SHOPS";

} // namespace

DESCRIBE(UIGeneratorPremiumModel) {
    INJECT(_marketSystem, _gameStaticModelProvider);
}

void UIGeneratorPremiumModel::AssociateInApp(const Ref<InAppStaticModel>& record) {
    inApp = record;
    if (!inApp) {
        return;
    }
    saleStaticModel = _gameStaticModelProvider->GetSaleByInApp(inApp->id);
    if (saleStaticModel) {
        saleInfoStaticModel = _gameStaticModelProvider->GetSaleInfo(saleStaticModel->id);
    }
}

std::optional<std::string> UIGeneratorPremiumModel::InAppPrice() const {
    if (!inApp) {
        return std::nullopt;
    }
    // A pseudoprice of 0 gives "-", while a missing in-app has already given nullopt.
    return inApp->pseudoprice == 0 ? "-" : std::to_string(inApp->pseudoprice);
}

std::string UIGeneratorPremiumModel::Id() const {
    return generatorStaticModel->id;
}

std::string UIGeneratorPremiumModel::GeneratorNameKey() const {
    // The override id wins when set, letting a ride use another's texts and icon. With id
    // "viking_ride" and no override, the key is "VIKING_RIDE" and the description's key
    // "VIKING_RIDE_DESCRIPTION".
    return ToUpper(generatorStaticModel->override_id.empty() ? Id() : generatorStaticModel->override_id);
}

std::string UIGeneratorPremiumModel::Name() const {
    return Localization::Get(GeneratorNameKey(), GENERATOR_LOCALISATION_SHEET_ID);
}

std::string UIGeneratorPremiumModel::Description() const {
    return Localization::Get(GeneratorNameKey() + "_DESCRIPTION", GENERATOR_LOCALISATION_SHEET_ID);
}

bool UIGeneratorPremiumModel::IsBuilt() const {
    const Ref<GeneratorControllerBase> controller = _marketSystem->FindController(Id());
    // The cast also covers a missing controller, so the model is reached only through a premium
    // one.
    return controller.As<GeneratorControllerPremium>() && controller->Model()->IsBuilt();
}

} // namespace game
