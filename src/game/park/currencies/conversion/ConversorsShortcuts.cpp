/*
 * Turns a set of editable inputs into hand-run price checks and purchases. The public fields are
 * the shared state: a method takes no arguments and reads whatever they hold when it is run. The
 * printing methods ask the use cases or the conversion service and write the answer to the debug
 * log, while the others buy something or open a menu. The registration at the end names the inputs
 * and methods that are described to the framework.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/conversion/ConversorGameStaticModel.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Lets a developer price and perform conversions by hand.
class ConversorsShortcuts : public Component {
public:
    static void Describe(Type<ConversorsShortcuts>& type);

    // What the inputs can be.
    List<std::string> ConversorIds() const { return _staticModel->conversors.Keys(); }
    // Has one entry per row of the table, so a resource that several conversors share is listed
    // several times.
    List<std::string> SinkResourceIds() const { return Column(&ConversorGameStaticModel::sink_resource_id); }
    List<std::string> EarnResourceIds() const { return Column(&ConversorGameStaticModel::earn_resource_id); }
    List<std::string> PremiumResearchIds() const { return _premiumResearchSystem->GetResearchesTemplateIds(); }
    List<std::string> GeneratorIds() const {
        // There may be no current island, and then the list is empty instead of a null island
        // being read.
        const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
        return island ? island->zones.Keys() : List<std::string>();
    }

    void PrintGemsNeededToConvertPremiumResearch() {
        // The use case prices whole units, so the float input goes through ToInt first. The log
        // line still shows the input as it was entered.
        const int gems = _useCases->CalculatePremiumResearchConvertPrize(premiumResearch, ToInt(amount));
        Debug::LogFormat("To convert gems into {} {} we need {} gems", amount, premiumResearch, gems);
    }

    void PrintNeededSinkResourceToConvertEarnResource() {
        const int price = _useCases->CalculateResourceConvertPrize(sinkResource, earnResource, ToInt(amount));
        Debug::LogFormat("To convert {} into {} {} we need {} {}", sinkResource, amount, earnResource, price,
                         sinkResource);
    }

    void PrintEarnResourceCovertedBySinkResource() {
        // Asks the opposite question to the method above: here the amount is what is paid, and the
        // answer is a float because the service does not round what a payment buys.
        const float earned = _service->GetAmountConverted(sinkResource, earnResource, ToInt(amount));
        Debug::LogFormat("To convert {} {} into {} we'll receive {} {}", amount, sinkResource, earnResource, earned,
                         earnResource);
    }

    void PrintGemsNeededToConvert() {
        // Gems are fixed as the sink. The amount is passed as a float, so a fraction reaches the
        // service, unlike in the methods that go through ToInt.
        const int gems = _service->GetAmountNeededToConvert(CurrencyIds::Gems, id, amount);
        Debug::LogFormat("To convert gems into {} {} into {} gems", amount, id, gems);
    }

    void PrintGemCostForGenerator() {
        Debug::LogFormat("To level up generator {}",
                         _service->GetGemsToLevelUpGenerator(generatorId, initialLevel, finalLevel));
    }

    void PrintGemsToReachNextReward() {
        Debug::LogFormat("To reach next reward {}", _useCases->GetGemsNeededToReachNextSeasonPassReward());
    }

    // Passes no completion, so nothing in this class hears how the purchase ended.
    void ConvertPremiumResearch() { _useCases->ConvertPremiumResearch(premiumResearch, ToInt(amount)); }
    void ShowReachNextRewardMenu() { _uiSystem->ShowSkipSeasonPassLevelMenu(); }
    void SpendGemsToReachNextReward() {
        // The payment may end later, so the outcome is handled in OnRewardReached and not after
        // this call.
        _useCases->SpendGemsToReachNextSeasonPassReward({this, &ConversorsShortcuts::OnRewardReached});
    }

    std::string id;
    std::string premiumResearch;
    // Starts at 1, so a price can be asked for a single unit before anything is entered.
    float amount = 1;
    std::string sinkResource;
    std::string earnResource;
    std::string generatorId;
    int initialLevel = 0;
    int finalLevel = 0;

private:
    // Takes a pointer to a string member, which lets one method read either the sink or the earn
    // column from the records.
    List<std::string> Column(std::string ConversorGameStaticModel::*member) const {
        return _staticModel->conversors.Values().Select([member](const auto& record) { return (*record).*member; });
    }

    void OnRewardReached(bool isReached) {
        // The menu is looked up when the outcome arrives, as it may have been opened or closed
        // since the purchase began. It is refreshed only if the reward was reached.
        const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu("SeasonPassMenu");
        if (isReached && menu) {
            menu->Refresh();
        }
    }

    Inject<ConversorsUseCases> _useCases;
    Inject<IConversorsService> _service;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

// A new input or method has to be added to these lists too, or it is left out of the description.
DESCRIBE(ConversorsShortcuts) {
    INJECT(_useCases, _service, _staticModel, _marketSystem, _premiumResearchSystem, _uiSystem);
    FIELDS(id, premiumResearch, amount, sinkResource, earnResource, generatorId, initialLevel, finalLevel);
    METHODS(PrintGemsNeededToConvertPremiumResearch, PrintNeededSinkResourceToConvertEarnResource,
            PrintEarnResourceCovertedBySinkResource, PrintGemsNeededToConvert, PrintGemCostForGenerator,
            PrintGemsToReachNextReward, ConvertPremiumResearch, ShowReachNextRewardMenu, SpendGemsToReachNextReward);
}

} // namespace game
