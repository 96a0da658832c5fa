/*
 * Turns a reward and its pass into what one place of the track shows. The base model answers for
 * the reward's state from its record and the pass, while the subclasses add the looks of their
 * prize kind, drawn from that kind's static data. The factory picks the subclass and ties the
 * model to the pass that is current at that moment. An empty place has no record, so its id, goal
 * and premium flag must not be asked for.
 */
#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/prizes/PrizeData.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr int DurationUnits = 2;

class UISeasonPassRewardModel : public IUISeasonPassRewardModel {
public:
    static void Describe(Type<UISeasonPassRewardModel>& type) { INJECT(_staticModel); }
    UISeasonPassRewardModel(const Ref<RewardModel>& reward, const Ref<SeasonPassEventModel>& pass)
        : _reward(reward), _pass(pass) {}

    bool IsEmptyReward() const override { return !_reward; }
    std::string RewardId() const override { return Record().id; }
    bool IsPremiumReward() const override { return Record().isPremium; }
    int Goal() const override { return Record().goal; }
    // The null check must come first, because Goal reads the record. Reaching the goal exactly is
    // enough: for a goal of 100, 99 points are too few and 100 will do. The points are read at
    // each call, so a model that a menu keeps follows the player's progress.
    bool IsRewardReached() const override { return _reward && _pass->SeasonPassPoints >= Goal(); }
    bool IsRewardClaimed() const override { return _reward && _pass->IsRewardClaimed(RewardId()); }
    bool HasPremium() const override { return _pass->HasPremium(); }

protected:
    // Needs a reward. Ask IsEmptyReward before calling anything that reads the record.
    const SeasonPassRewardStaticModel& Record() const { return *_reward->StaticModel; }

    Inject<MarketGameStaticModel> _staticModel;

private:
    Ref<RewardModel> _reward;
    Ref<SeasonPassEventModel> _pass;
};

// Keeps the empty icon and description of the interface, and answers false to both reached and
// claimed.
class UIEmptyRewardModel : public UISeasonPassRewardModel {
public:
    explicit UIEmptyRewardModel(const Ref<SeasonPassEventModel>& pass) : UISeasonPassRewardModel(nullptr, pass) {}
};

class UIItemRewardModel : public UISeasonPassRewardModel {
public:
    using UISeasonPassRewardModel::UISeasonPassRewardModel;

    std::string Icon() const override { return Item().iconName; }
    std::string DescriptionIcon() const override { return "icon_shop_clock"; }
    std::string Description() const override {
        // The time comes from the item itself. The reward's own amount is not shown for this kind.
        return ToShortReadableTime(Item().timeAmount, DurationUnits, TIME_UNIT::SECOND, TIME_UNIT::HOUR);
    }

protected:
    // The reward's internal id must name an item in the static model, since the result is
    // dereferenced.
    const GalvoraItemStaticModel& Item() const { return *_staticModel->GetItem(Record().internalId); }
};

/// A booster's item has the booster's id.
class UIBoosterRewardModel : public UIItemRewardModel {
public:
    using UIItemRewardModel::UIItemRewardModel;

    std::string Description() const override {
        // Differs from other items only in the units, minutes and days in place of seconds and
        // hours. The icons stay those of the item.
        return ToShortReadableTime(Item().timeAmount, DurationUnits, TIME_UNIT::MINUTE, TIME_UNIT::DAY);
    }
};

class UIResearchRewardModel : public UISeasonPassRewardModel {
public:
    static void Describe(Type<UIResearchRewardModel>& type) { INJECT(_researchSystem); }
    using UISeasonPassRewardModel::UISeasonPassRewardModel;

    // The internal id must belong to a known research, since its static model is read at once.
    std::string Icon() const override { return _researchSystem->GetResearchStaticModel(Record().internalId)->icon; }
    float IconScale() const override { return 1.5f; }
    std::string Description() const override {
        return Localization::GetFormatted("UI_PREMIUM_RESEARCH_DESC", Record().amount);
    }

private:
    Inject<PremiumResearchSystem> _researchSystem;
};

class UIGachaRewardModel : public UISeasonPassRewardModel {
public:
    using UISeasonPassRewardModel::UISeasonPassRewardModel;

    std::string Icon() const override { return _staticModel->GetGachaView(Record().internalId)->icon_gacha; }
    // Goes through the number formatter, unlike the amount of a resource, which is printed as
    // plain digits.
    std::string Description() const override { return NumberUtils::ToReadableValueDelta(Record().amount); }
};

class UIResourcesRewardModel : public UISeasonPassRewardModel {
public:
    static void Describe(Type<UIResourcesRewardModel>& type) { INJECT(_resourcesUIService); }
    using UISeasonPassRewardModel::UISeasonPassRewardModel;

    std::string Icon() const override {
        // The id is turned into a resource, and the icon is that of the resource's group. Only the
        // sprite's name is passed on, as the menu finds icons by name.
        return _resourcesUIService->GetResourceGroupIcon(ResourceUtils::ToResource(Record().internalId))->Name();
    }
    // Plain digits without separators or shortening: 15000 gives "15000".
    std::string Description() const override { return std::to_string(Record().amount); }

private:
    Inject<IResourcesUIService> _resourcesUIService;
};

class UIGeneratorManagerRewardModel : public UISeasonPassRewardModel {
public:
    using UISeasonPassRewardModel::UISeasonPassRewardModel;

    // The name is built from the id in lower case, so "Baker" gives "icon_baker_portrait", and a
    // portrait has to exist under that name.
    std::string Icon() const override { return fmt::format("icon_{0}_portrait", ToLower(Record().internalId)); }
    std::string Description() const override {
        return Localization::GetFormatted("UI_GENERATOR_MANAGER_SALE_SHOP", Record().amount);
    }
};

class UISeasonPassRewardModelFactory : public IUISeasonPassRewardModelFactory {
public:
    static void Describe(Type<UISeasonPassRewardModelFactory>& type) { INJECT(_container, _seasonPassSystem); }

    Ref<IUISeasonPassRewardModel> Create(const Ref<RewardModel>& reward) override {
        // A pass must be current even when the reward is null, because its model is read before
        // that check. The new model keeps this pass, and does not move on to a later season.
        const Ref<SeasonPassEventModel> pass = _seasonPassSystem->GetCurrentSeasonPass()->Model();
        if (!reward) {
            // Made without the container, as an empty place uses none of the injected fields.
            return New<UIEmptyRewardModel>(pass);
        }
        // Covers the same kinds as RewardControllerFactory. A new kind needs a case in both, or
        // its prizes are granted without being presented and its place has no picture.
        switch (reward->StaticModel->Kind()) {
        case ePrizeType::BOOSTER:
            return _container->Create<UIBoosterRewardModel>(reward, pass);
        case ePrizeType::GACHA:
            return _container->Create<UIGachaRewardModel>(reward, pass);
        case ePrizeType::ITEM:
            return _container->Create<UIItemRewardModel>(reward, pass);
        case ePrizeType::PREMIUM_RESEARCH:
            return _container->Create<UIResearchRewardModel>(reward, pass);
        case ePrizeType::RESOURCE:
            return _container->Create<UIResourcesRewardModel>(reward, pass);
        case ePrizeType::MANAGER:
            return _container->Create<UIGeneratorManagerRewardModel>(reward, pass);
        default:
            // Other kinds still show whether they are reached and claimed, but with no icon or
            // description.
            return _container->Create<UISeasonPassRewardModel>(reward, pass);
        }
    }

private:
    Inject<Container> _container;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
};

} // namespace

// The item, booster, gacha and manager models inject nothing beyond what the base model does, and
// are not listed.
REGISTER(UISeasonPassRewardModel);
REGISTER(UIResearchRewardModel);
REGISTER(UIResourcesRewardModel);
REGISTER(UISeasonPassRewardModelFactory);

void IUISeasonPassRewardModelFactory::InstallBindings(Container& container) {
    container.Bind<IUISeasonPassRewardModelFactory>().To<UISeasonPassRewardModelFactory>();
}

} // namespace game
