/*
 * Runs the shop for the pass: it lays out the offer cards, listens for their purchases and
 * presents what was bought. Opening gives each card its listener and price before visibility is
 * worked out. A finished purchase comes back through OnOfferPurchased, which refreshes the cards,
 * closes the menu if nothing is left to buy and shows the rewards. Which rewards appear depends on
 * the offer type and on the A/B variant with premium slots.
 */
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/models/RewardUIModel.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/season_pass/ui/classic/SeasonPassOfferWidget.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Sells the premium track, the booster and their packs, until the player has both.
class SeasonPassOffersMenu : public SeasonPassMenuBase, public ISeasonPassOfferWidgetEventListener {
public:
    static void Describe(Type<SeasonPassOffersMenu>& type);

    void OnOfferPurchased(SeasonPassOfferType offerType) override {
        // The cards are refreshed first, because a single purchase can hide several of them and
        // bring up an upgrade.
        RefreshWidgets();
        if (_bonusService->AreAllOffersPurchased()) {
            Close();
        }
        // The rewards are shown whether or not the menu has just closed, so the last purchase is
        // celebrated too.
        _rewardsUIService->ShowRewards(CreateRewards(offerType));
    }

private:
    using Rewards = List<Ref<IRewardUIModel>>;

    // Texts of the three benefits. The first two also name the single rewards; the third is used
    // only in the combined pack reward.
    static constexpr const char* PremiumKey = "UI_SEASON_PASS_PREMIUM_PURCHASED";
    static constexpr const char* BoosterKey = "UI_SESAON_PASS_X2_PURCHASED";
    static constexpr const char* SlotsKey = "UI_SESAON_PASS_SLOT_PREMIUM_PURCHASED";

    void PreShow() override {
        SeasonPassMenuBase::PreShow();
        for (const Ref<SeasonPassOfferWidget>& card : _offerWidgets) {
            // The menu is handed over at each opening, before a click on a card could need it.
            card->SetData(this);
        }
        RefreshWidgets();
        ShowMoneyOfEveryIsland();
        _timeLabel->SetText(TimeLeftText());
    }

    void TickInternal(float deltaTime) override {
        _timeLabel->SetText(TimeLeftText());
        SeasonPassMenuBase::TickInternal(deltaTime);
    }

    void PreHide() override {
        SeasonPassMenuBase::PreHide();
        // Undoes ShowMoneyOfEveryIsland from PreShow, so the menu below gets back the usual money
        // display.
        UiSystem->ShowCurrentMoneyType();
    }

    void RefreshWidgets() {
        for (const Ref<SeasonPassOfferWidget>& card : _offerWidgets) {
            card->Refresh();
        }
        // The description belongs to the upgrade as a whole and not to one card, so it is switched
        // here.
        _upgradePackDescription->SetActive(_bonusService->IsUpgradePackAvailable());
    }

    // A single product gives one reward. A pack gives two, premium and booster, or one combined
    // reward in the variant with premium slots. Upgrade cards show only in that variant, so their
    // buyers see the combined reward with all three benefits, including the half they had before.
    Rewards CreateRewards(SeasonPassOfferType offerType) const {
        // The name of the offer serves as the reward's id, so both rewards of a plain pack carry
        // the same id.
        const std::string id = EnumName(offerType);
        const Ref<IRewardUIModel> premium = CreateSpecialReward(id, "icon_seasonpass", PremiumKey);
        const Ref<IRewardUIModel> booster = CreateSpecialReward(id, "icon_x2tickets", BoosterKey);
        if (offerType == SeasonPassOfferType::SEASON_PASS) {
            return {premium};
        }
        if (offerType == SeasonPassOfferType::BOOSTER) {
            return {booster};
        }
        return _bonusService->IsSlotsPremiumTestAB() ? Rewards{CreatePackReward(id)} : Rewards{premium, booster};
    }

    Ref<IRewardUIModel> CreateSpecialReward(const std::string& id, const char* icon, const char* key) const {
        // The empty text and the zero leave this reward without an amount; its localized name says
        // it all.
        return New<CustomRewardUIModel>(id, eRewardType::SPECIAL, _assetProvider->ProvideResourceByName(icon),
                                        Localization::Get(key), "", 0);
    }

    Ref<IRewardUIModel> CreatePackReward(const std::string& id) const {
        // The order here is the order in which the benefits are handed to the reward.
        const List<std::string> benefits = {Localization::Get(PremiumKey), Localization::Get(BoosterKey),
                                            Localization::Get(SlotsKey)};
        return New<MultipleDescRewardUIModel>(id, eRewardType::MULTIPLE_DESC,
                                              _assetProvider->ProvideResourceByName("icon_grand-stricker"), "",
                                              benefits, "", 0);
    }

    Inject<IUISeasonPassBonusService> _bonusService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IAssetProvider> _assetProvider;

    Ref<Label> _timeLabel;
    List<Ref<SeasonPassOfferWidget>> _offerWidgets;
    Ref<Node> _upgradePackDescription;
};

DESCRIBE(SeasonPassOffersMenu) {
    INJECT(_bonusService, _rewardsUIService, _assetProvider);
    FIELDS(_timeLabel, _upgradePackDescription);
    // The cards are declared as parts and not as plain fields, like the purchases widget in the
    // season pass menu.
    PARTS(_offerWidgets);
}

void GalvoraUISystem::ShowSeasonPassOffersMenu() {
    if (_container->Resolve<ISeasonPassEventSystem>()->IsAnySeasonPassEventActive()) {
        ShowMenu(GetMenu<SeasonPassOffersMenu>());
    }
}

} // namespace game
