/*
 * Turns won prizes into reward models and runs the rewards menu for one presentation at a time.
 * Amounts that are to fly to the header enter the cache before the menu opens. They leave it when
 * their flight starts or, if they were not shown, when the menu has hidden. A set _presentation
 * marks a running presentation; a further one queues itself among the completion callbacks and
 * starts when these run. The menu reports shown rewards to this service, which starts the flights
 * and shows the header while they land.
 */
#include "game/features/rewards/ui/RewardsUIService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/rewards/spins/GachaExtraMoneyUseCases.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rewards/ui/models/CollectibleRewardUIModel.h"
#include "game/features/rewards/ui/models/ItemRewardUIModel.h"
#include "game/features/rewards/ui/models/LegendaryTokenRewardUIModel.h"
#include "game/features/rewards/ui/models/ManagerRewardUIModel.h"
#include "game/features/rewards/ui/models/PassRewardUIModels.h"
#include "game/features/rewards/ui/models/ResearchRewardUIModel.h"
#include "game/features/rewards/ui/models/ResourceRewardUIModel.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

constexpr const char* GachaMusic = "gachas_music";

/// Whether its icons fly to a counter of the header.
bool Flies(const IRewardUIModel& reward) {
    return reward.Type() == eRewardType::RESOURCE || reward.Type() == eRewardType::EXTRA_MONEY;
}

/// A claim of many prizes shows each thing that was won once, with its whole amount.
List<Ref<GachaPrizesModel>> AddUpEqual(const List<Ref<GachaPrizesModel>>& prizes) {
    List<Ref<GachaPrizesModel>> sums;
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        // Prizes are equal when both type and json match; the value plays no part.
        const int index = sums.FindIndex(
            [&](const Ref<GachaPrizesModel>& sum) { return sum->Type() == prize->Type() && sum->json == prize->json; });
        if (index < 0) {
            sums.Add(prize);
            continue;
        }
        // Works on a copy, so the caller's prizes keep their values. Equal prizes of 100, 50 and
        // 25 become a copy of 150 and then one of 175, which stays in the place of the first. One
        // highlighted prize is enough to highlight the sum.
        const auto sum = New<GachaPrizesModel>(*prize);
        sum->value += sums[index]->value;
        sum->highlight |= sums[index]->highlight;
        sums[index] = sum;
    }
    return sums;
}

} // namespace

/// One presentation.
class RewardsMenuModel : public IRewardsMenuModel {
public:
    RewardsMenuModel(eRewardsMenuType type, List<Ref<IRewardUIModel>> rewards)
        : _type(type), _rewards(std::move(rewards)) {}

    eRewardsMenuType Type() const override { return _type; }
    const List<Ref<IRewardUIModel>>& Rewards() const override { return _rewards; }

private:
    eRewardsMenuType _type;
    List<Ref<IRewardUIModel>> _rewards;
};

BIND_UI_SERVICE(IRewardsUIService, RewardsUIService);

DESCRIBE(RewardsUIService) {
    INJECT(_uiSystem, _currencyRewardsUseCases, _container, _resourcesCache, _audioSystem, _extraMoneyUseCases,
           _premiumResearchSystem);
}

void RewardsUIService::ShowRewards(const List<Ref<GachaPrizesModel>>& wonPrizes, const Action<>& onComplete,
                                   eRewardsMenuType menuType) {
    const List<Ref<GachaPrizesModel>> prizes = AddUpEqual(wonPrizes);
    if (prizes.IsEmpty()) {
        Debug::LogError("#REWARDS# No gachaprizes recived. Menu will not be showed");
        onComplete();
        return;
    }
    // Comes before CreateRewards, which reads the convertible amounts of the prizes.
    _extraMoneyUseCases->CalculateExtraResourceRewards(prizes);
    const List<Ref<IRewardUIModel>> rewards = CreateRewards(prizes);

    // Only what is going to fly is held back, since only its flight releases it.
    for (const Ref<IRewardUIModel>& reward : rewards) {
        if (Flies(*reward)) {
            // Done before Present, so that the amounts stay off the counters even while this
            // presentation waits for another to end.
            _resourcesCache->AddCacheAmount(reward->Id(), reward->Amount());
            // Remembers which rewards are still to be released: OnRewardShowed strikes one out
            // when its flight takes over, and ReleaseUnshown returns the rest.
            _heldBack.Add(reward);
        }
    }
    ShowRewards(rewards, onComplete, menuType);
}

List<Ref<IRewardUIModel>> RewardsUIService::CreateRewards(const List<Ref<GachaPrizesModel>>& prizes) const {
    List<Ref<IRewardUIModel>> rewards;
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        // A prize with a value of zero or less gives no reward, and then its converted amount is
        // left out as well.
        const Ref<IRewardUIModel> reward = prize->value > 0 ? CreateReward(prize) : nullptr;
        if (!reward) {
            continue;
        }
        rewards.Add(reward);
        if (prize->convertibleResourceAmount > 0) {
            // Follows its prize directly, because the menu treats extra money as part of the
            // reward before it. A converted prize and a plain one thus give three rewards, with
            // the extra one in the middle.
            rewards.Add(CreateConvertedReward(prize));
        }
    }
    return rewards;
}

Ref<IRewardUIModel> RewardsUIService::CreateReward(const Ref<GachaPrizesModel>& prize) const {
    switch (prize->Type()) {
    case GachaType::RESOURCES:
        return _container->Create<ResourceRewardUIModel>(prize);
    case GachaType::ITEMS:
        return _container->Create<ItemRewardUIModel>(prize);
    case GachaType::RESEARCH:
        return CreateResearchReward(prize);
    case GachaType::GENERATOR_MANAGER:
        // The json serves as the manager's id here. A prize that names an unknown manager is
        // dropped before a model is made for it.
        if (!_container->Resolve<IGeneratorManagersSystem>()->Find(prize->json)) {
            return nullptr;
        }
        return _container->Create<ManagerRewardUIModel>(prize);
    case GachaType::COLLECTIBLE:
        return _container->Create<CollectibleRewardUIModel>(prize);
    case GachaType::tokenEntity:
        return _container->Create<LegendaryTokenRewardUIModel>(prize);
    case GachaType::SEASON_PASS_PREMIUM_PASS:
        return _container->Create<SeasonPassPremiumRewardUIModel>();
    case GachaType::SEASON_PASS_ELITE_PASS:
        return _container->Create<SeasonPassEliteRewardUIModel>();
    default:
        // An unsupported type is logged and dropped, so the other prizes are still shown.
        Debug::LogErrorFormat(
            "#REWARDS# Trying to show reward but dont have type implementation > json: {0} - type: {1}", prize->json,
            EnumName(prize->Type()));
        return nullptr;
    }
}

Ref<IRewardUIModel> RewardsUIService::CreateResearchReward(const Ref<GachaPrizesModel>& prize) const {
    const Ref<PremiumResearchStaticModel> research = _premiumResearchSystem->GetResearchStaticModel(prize->json);
    if (!research) {
        return nullptr;
    }
    // The sign of the tier decides: -1 gives a plain research reward, while 0 and above give a
    // figure.
    if (research->tier < 0) {
        return _container->Create<ResearchRewardUIModel>(prize);
    }
    return _container->Create<FigureResearchRewardUIModel>(prize);
}

Ref<IRewardUIModel> RewardsUIService::CreateConvertedReward(const Ref<GachaPrizesModel>& prize) const {
    if (ResourceUtils::ToResource(prize->convertibleResourceId) == eResource::COLLECTIBLE_RECYCLE_POINTS) {
        return _container->Create<ExtraCollectibleRecyclePointsRewardUIModel>(prize);
    }
    return _container->Create<ExtraMoneyRewardUIModel>(prize);
}

void RewardsUIService::ShowRewards(const List<Ref<IRewardUIModel>>& rewards, const Action<>& onComplete,
                                   eRewardsMenuType menuType) {
    // Nothing is held back in this overload. It also catches prizes that have all been dropped by
    // CreateRewards.
    if (rewards.IsEmpty()) {
        Debug::LogError("#REWARDS# No rewardUIModels created. Menu will not be showed");
        onComplete();
        return;
    }
    Present(New<RewardsMenuModel>(menuType, rewards), onComplete);
}

void RewardsUIService::Present(const Ref<IRewardsMenuModel>& model, const Action<>& onComplete) {
    // If B and C wait for A, B starts when A has closed; C then finds B running and queues again
    // behind it.
    if (_presentation) {
        const Action<> presentNext{this, [this, model, onComplete] { Present(model, onComplete); }};
        AddToOnCompleteClaimingRewards(presentNext.Weakly());
        return;
    }
    _presentation = model;
    _errand.emplace(eErrand::Rewards);
    _currencyAnimationsCount = 0;
    if (model->Type() == eRewardsMenuType::GACHA_BALL) {
        PlayGachaAudio();
    }
    // Callbacks that were added before the presentation began are already in the list and run
    // ahead of this one.
    AddToOnCompleteClaimingRewards(onComplete);
    StartRoutine(*this, OpenMenu());
}

Routine RewardsUIService::OpenMenu() {
    const Ref<RewardsMenu> menu = _uiSystem->GetMenu<RewardsMenu>();
    // Listener and data go in before the show: the menu counts the rewards as it prepares to
    // appear, and it closes again if it has no listener.
    menu->SetListener(*this);
    menu->SetData(_presentation);
    menu->onHide.Add({this, &RewardsUIService::OnMenuHidden});

    // The stack takes one menu a frame, and a reward that has been granted must not go unshown for that.
    _uiSystem->ShowMenu(*menu);
    while (!_uiSystem->MenusInStack().Contains(menu.Get())) {
        co_await NextFrame();
        _uiSystem->ShowMenu(*menu);
    }
}

void RewardsUIService::OnMenuHidden(Menu& menu) {
    if (_presentation->Type() == eRewardsMenuType::GACHA_BALL) {
        RestoreAudio();
    }
    // Needs the rewards of the presentation, so it must run before that is cleared.
    ReleaseUnshown();
    // Has to be empty before the callbacks run. A waiting Present would otherwise still see a
    // running presentation and queue for a close that does not come.
    _presentation = nullptr;
    _errand.reset();
    // OpenMenu adds the handler for each presentation, so one left here would run a second time at
    // the next hide.
    menu.onHide.Clear();
    _premiumResearchSystem->RefreshAll();

    // A presentation that one of them starts collects its own.
    for (const Action<>& callback : std::exchange(_onComplete, {})) {
        callback();
    }
}

/// A presentation that is cut short has shown only some of its rewards.
void RewardsUIService::ReleaseUnshown() {
    for (const Ref<IRewardUIModel>& reward : _presentation->Rewards()) {
        // Removal succeeds only for a reward that has not been handed to a flight, so no amount is
        // released twice. Rewards of waiting presentations are not in this list and stay held.
        if (_heldBack.Remove(reward)) {
            _resourcesCache->ReleaseAmount(reward->Id(), reward->Amount());
        }
    }
}

void RewardsUIService::AddToOnCompleteClaimingRewards(const Action<>& extraOnComplete) {
    _onComplete.Add(extraOnComplete);
}

void RewardsUIService::PlayGachaAudio() {
    // Comes first, since it would also stop the music that starts next.
    _audioSystem->StopAll();
    _audioSystem->Play(GachaMusic, AudioSystem::eCategory::Music, 1, AudioSystem::ePlayMode::Loop,
                       AudioSystem::ePriority::High);
    _audioSystem->Mute(AudioSystem::eCategory::Ambient);
    _audioSystem->Unmute(AudioSystem::eCategory::Gacha);
}

// Reverses the two mutes of PlayGachaAudio and replaces its looped music.
void RewardsUIService::RestoreAudio() {
    _audioSystem->PlayRandomMusic(AudioSystem::ePlayMode::OneShot, AudioSystem::ePriority::High);
    _audioSystem->Unmute(AudioSystem::eCategory::Ambient);
    _audioSystem->Mute(AudioSystem::eCategory::Gacha);
}

void RewardsUIService::OnRewardShowed(RewardWidget& rewardWidget) {
    const IRewardUIModel& reward = *rewardWidget.Model();
    if (!Flies(reward)) {
        return;
    }
    // From here on OnAnimationStarted answers for the release, so closing the menu must not
    // release this amount as well.
    _heldBack.Remove(rewardWidget.Model());
    CurrencyRewardCreateInfo flight;
    flight.CurrencyType = reward.Id();
    flight.Amount = reward.Amount();
    flight.Source = rewardWidget.GetNode();
    _currencyRewardsUseCases->ShowCurrencyReward(flight, {}, *this);
}

void RewardsUIService::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    // The flight now holds the amount itself, and releases it icon by icon.
    _resourcesCache->ReleaseAmount(animation.CurrencyType(), animation.Amount());
    ++_currencyAnimationsCount;
}

void RewardsUIService::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) {
    // The header comes up when icons arrive, not when their flight starts.
    _uiSystem->GetMenu<RewardsMenu>().SetShowsHeader(true);
}

void RewardsUIService::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    // With two flights under way, the first to finish leaves a count of 1 and the header stays;
    // the second brings it to 0 and hides it.
    if (--_currencyAnimationsCount <= 0) {
        _uiSystem->GetMenu<RewardsMenu>().SetShowsHeader(false);
    }
}

} // namespace game
