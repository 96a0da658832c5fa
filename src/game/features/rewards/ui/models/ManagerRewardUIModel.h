/*
 * Declares the reward model of a manager's fragments. The fragments held now include this reward,
 * so the count before it is derived by taking the reward off again, and both the starting bar and
 * the mark for a new manager depend on that count.
 */
#pragma once

#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class GeneratorManagerRaritySettings;
class GeneratorManagersUISettings;
class GeneratorManagersUseCases;
class IGeneratorManagerModel;
class IGeneratorManagersSystem;
class IGeneratorManagersUIService;

/// Fragments of a manager that the park knows.
class ManagerRewardUIModel : public RewardUIModel, public IManagerRewardUIModel {
public:
    static void Describe(engine::Type<ManagerRewardUIModel>& type);

    explicit ManagerRewardUIModel(const Ref<GachaPrizesModel>& prize) : RewardUIModel(prize, eRewardType::MANAGER) {}

    // Decided by rarity alone: anything but legendary.
    bool IsFromRide() const override { return Rarity() != eGeneratorManagerRarity::LEGENDARY; }
    Ref<Sprite> GeneratorIcon() const override;
    std::string GeneratorName() const override;
    eGeneratorManagerRarity Rarity() const override;
    std::string RarityLabel() const override;
    Color RarityColor() const override;
    std::string RarityTagText() const override;
    Color RarityTagColor() const override { return RarityColor(); }
    Ref<Sprite> TokenIcon() const override;
    int Level() const override;
    int Fragments() const override;
    /// Those beyond the last level have been paid out, and are not among the manager's own any more.
    int LastFragments() const override { return ToInt(Fragments() + _prize->extraTokens - _amount); }
    double FragmentsNeeded() const override;
    bool IsAtMaxLevel() const override;
    // Both conditions matter. At level 0 with 5 fragments held and 5 just won, none were there
    // before and the manager is new; with 8 held, 3 were there already and it is not. A levelled
    // manager with no spare fragments is not new either.
    bool IsNew() const override { return LastFragments() == 0 && Level() == 0; }
    std::string BonusDescription() const override;

private:
    void OnInject() override;

    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IGeneratorManagersUIService> _managersUIService;
    Inject<GeneratorManagersUseCases> _managersUseCases;
    Inject<GeneratorManagersUISettings> _uiSettings;
    // Filled by OnInject and read without a check by the getters, so none of them may be called
    // before it.
    Ref<IGeneratorManagerModel> _manager;
    // Chosen by the rarity of _manager, and therefore set after it.
    Ref<GeneratorManagerRaritySettings> _raritySettings;
};

} // namespace game
