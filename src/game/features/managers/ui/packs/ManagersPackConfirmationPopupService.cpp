/*
 * Builds what a popup shows for one pack of managers' cards and carries out its purchase. The UI
 * model holds little but a spin id and looks up names, icons, costs and chances in the settings
 * and static tables when asked. A purchase runs as a chain: PurchaseManagerPack checks the gems
 * and notes the id, the waiting service calls Spin, and the adapter answers through OnSpun or
 * OnFailed. The noted id is the state shared along that chain, and both endings must clear it or
 * no further pack could be bought.
 */
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopupService.h"

#include "engine/core/locale/Format.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/managers/ui/packs/RarityProbabilityWidget.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

// Answers for both the single and the multiple spin of a pack, though it keeps just the single
// one's id.
class ManagersPackConfirmationUIModel : public IManagersPackConfirmationUIModel {
public:
    // Joins the two ids by naming convention: a pack "A" has its multiple spin under "A_X5". The
    // static tables need a row under both ids, since costs, ranges and amounts are looked up by
    // either.
    static constexpr const char* MULTIPLE_PACK_SPIN_SUFFIX = "_X5";

    static void Describe(Type<ManagersPackConfirmationUIModel>& type) {
        INJECT(_settings, _staticModel, _resourcesUIService);
    }

    // Expects the id of the single spin. An id that already ends in the suffix would get it a
    // second time in MultipleManagersSpinId().
    explicit ManagersPackConfirmationUIModel(std::string spinId) : _spinId(std::move(spinId)) {}

    std::string SingleManagerSpinId() const override { return _spinId; }
    std::string MultipleManagersSpinId() const override { return _spinId + MULTIPLE_PACK_SPIN_SUFFIX; }
    std::string Title() const override { return Looks().Name(); }
    // A pack counts as an event pack when its own settings entry is listed among
    // shopEventPackSettings.
    bool IsForEvent() const override {
        return _settings->shopEventPackSettings.Contains(_settings->GetShopPackSettings(_spinId));
    }
    Ref<Sprite> ManagerPackIcon() const override { return Looks().packIcon; }
    Ref<Sprite> ManagerPackIconSingle() const override { return Looks().packIconSingle; }
    Ref<Sprite> ManagerPackIconMultiple() const override { return Looks().packIconMultiple; }
    Ref<IResourceUIModel> CostSingleManager() const override { return CostOf(_spinId); }
    Ref<IResourceUIModel> CostMultipleManagers() const override { return CostOf(MultipleManagersSpinId()); }
    std::string SingleAmountRange() const override { return RangeOf(_spinId); }
    std::string PackAmountRange() const override { return RangeOf(MultipleManagersSpinId()); }
    // Takes the first quantity in the view of the multiple spin, so that view must list at least
    // one.
    int AmountMultiplePack() const override {
        return ViewOf(MultipleManagersSpinId()).ItemsQuantity().Values().First();
    }

    // Multiplies the price of the single spin by the amount in the multiple one: at 100 a spin and
    // an amount of 5 it shows 500, whatever the multiple spin really costs.
    std::string DiscountAmount() const override {
        return NumberUtils::ToReadableValue(_staticModel->GetGachaSpin(_spinId)->amount * AmountMultiplePack());
    }

    // Chances are stored by the number of the rarity. With 0.8, 0 and 0.2 for rarities 0 to 2, the
    // list gets entries for 0 and 2. A rarity past the end of the array is left out just like one
    // with no chance.
    List<Ref<IRarityProbabilityUIModel>> RarityProbabilities() const override {
        const Array<float>& chances = ViewOf(_spinId).rarity_probabilities;
        List<Ref<IRarityProbabilityUIModel>> models;
        for (const eGeneratorManagerRarity rarity : EnumValues<eGeneratorManagerRarity>()) {
            if (const int index = static_cast<int>(rarity); chances.HasIndex(index) && chances[index] > 0) {
                models.Add(
                    New<RarityProbabilityUIModel>(_settings->GetRaritySettings(EnumName(rarity)), chances[index]));
            }
        }
        return models;
    }

private:
    const ShopPackSettings& Looks() const { return *_settings->GetShopPackSettings(_spinId); }

    // Goes from the spin to its gacha and from there to the view. Neither step is checked, so the
    // id must exist in the tables.
    const GachaViewStaticModel& ViewOf(const std::string& spinId) const {
        return *_staticModel->GetGachaView(_staticModel->GetGachaSpin(spinId)->gacha);
    }

    Ref<IResourceUIModel> CostOf(const std::string& spinId) const {
        const Ref<GachaSpinStaticModel> spin = _staticModel->GetGachaSpin(spinId);
        return _resourcesUIService->GetResourceUIModel(ResourceUtils::ToResource(spin->resource), spin->amount);
    }

    // A range of 2 and 4 becomes "2-4". With fewer than two numbers there is no range to show, and
    // the pack counts as holding one card.
    std::string RangeOf(const std::string& spinId) const {
        const Array<int>& range = ViewOf(spinId).card_amounts_range;
        return range.Count() < 2 ? "1" : Format("{0}-{1}", range[0], range[1]);
    }

    Inject<GeneratorManagersUISettings> _settings;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IResourcesUIService> _resourcesUIService;
    std::string _spinId;
};

class ManagersPackConfirmationPopupService : public IManagersPackConfirmationPopupService {
public:
    static void Describe(Type<ManagersPackConfirmationPopupService>& type) {
        INJECT(_container, _spinsAdapter, _uiSystem, _waitingService, _currenciesSystem, _staticModel,
               _rewardsUIService, _biGameEventUseCases);
    }

    Ref<IManagersPackConfirmationUIModel> GetPopupModel(const std::string& spinId) override {
        return _container->Create<ManagersPackConfirmationUIModel>(spinId);
    }

    // Takes the id of the spin to buy as it is, single or multiple. A call made while another
    // purchase is under way does nothing if the gems suffice, which keeps a double tap from
    // launching two spins.
    void PurchaseManagerPack(const std::string& spinId) override {
        const int price = _staticModel->GetGachaSpin(spinId)->amount;
        if (!_currenciesSystem->HasAmount(CurrencyIds::Gems, price)) {
            _uiSystem->Popups->ShowBuyTokensPopup(price);
        } else if (_spinSelected.empty()) {
            // Must be set before the wait begins, because Spin takes no id and reads it from here.
            _spinSelected = spinId;
            _uiSystem->HideTopMostMenu();
            // Failing() is handed over as well, so that a failure reported by the wait itself also
            // ends in OnFailed and frees the service for the next purchase.
            _waitingService->While({this, &ManagersPackConfirmationPopupService::Spin}, Failing());
        }
    }

private:
    using Prizes = GalvoraSpinsAdapter::Prizes;

    // Both callbacks are wrapped by the waiting object, which ties the adapter's answer to the
    // wait. The int that comes with a failure is not passed on to the player.
    void Spin(const Waiting& waiting) {
        _spinsAdapter->LaunchSpin(_spinSelected,
                                  waiting.Then<const Prizes&>({this, &ManagersPackConfirmationPopupService::OnSpun}),
                                  waiting.Then<int>({this, &ManagersPackConfirmationPopupService::OnFailed}));
    }

    void OnSpun(const Prizes& prizes) {
        // A spin that succeeds without prizes has nothing to show, so it is treated as a failure.
        if (prizes.IsEmpty()) {
            OnFailed();
            return;
        }
        // The exchange reads the id for the event and empties the field in one step, so the next
        // purchase is possible before the rewards appear.
        _biGameEventUseCases->EnqueueUniqueObjectiveEvent("open_manager_pack", {}, {std::exchange(_spinSelected, "")});
        _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
    }

    // Clears the id first, so that the player can try again once the error popup is shown.
    void OnFailed() {
        _spinSelected.clear();
        _uiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
    }

    Action<> Failing() { return {this, &ManagersPackConfirmationPopupService::OnFailed}; }

    Inject<Container> _container;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    std::string _spinSelected; ///< Empty unless one is being bought.
};

} // namespace

REGISTER(ManagersPackConfirmationUIModel);
REGISTER(ManagersPackConfirmationPopupService);
BIND_UI_SERVICE(IManagersPackConfirmationPopupService, ManagersPackConfirmationPopupService);

} // namespace game
