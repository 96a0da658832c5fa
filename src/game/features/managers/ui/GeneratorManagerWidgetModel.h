/*
 * Gathers what one manager's card displays, for the id that the object holds. Names, bonus names
 * and ride facts are asked of the managers' UI service, while token progress and its texts come
 * from helpers of the base class. The getters written out here store nothing, so a card that
 * refreshes reads current values.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagerUIModelBase.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"

namespace game {

/// A manager's card in a ride's menu and in the info popup.
class GeneratorManagerWidgetModel : public IGeneratorManagerWidgetModel, public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    bool IsWidgetActive() const override;
    eState State() const override;
    std::string ManagerId() const override { return _id; }
    std::string Name() const override { return _service->GetManagerName(_id); }
    Ref<Sprite> Icon() const override;
    Color RarityColor() const override;
    std::string Rarity() const override;

    std::string Level() const override;
    std::string Bonus() const override;
    std::string NextBonus() const override;
    std::string BonusName() const override { return _service->GetBonusName(_id); }

    // The interface speaks of tokens where the base class speaks of fragments. These three getters
    // only translate between the two words.
    float TokensProgress() const override { return FragmentsProgress(); }
    std::string CurrentTokens() const override { return FragmentsText(); }
    std::string TokenForNextLevel() const override { return NeededFragmentsText(); }
    Ref<Sprite> TokenIcon() const override;
    std::string LevelUpCost() const override;
    bool CanLevelUp() const override;
    bool HasEnoughtFragmentsToLevelUp() const override;

    // A manager without a ride gives false here but true from CanBeUsedInCurrentIsland, so neither
    // can stand in for the other.
    bool HasGeneratorAssociated() const override { return _service->HasGeneratorAssociated(_id); }
    bool CanBeUsedInCurrentIsland() const override { return _service->CanBeUsedInCurrentIsland(_id); }
    std::string GeneratorName() const override { return _service->GetRideName(_id); }
    Ref<Sprite> GeneratorIcon() const override;
    bool IsAutomatizationWidgetActive() const override;
    Ref<IGeneratorManagerAutomatizationWidgetUIModel> AutomatizationWidgetModel() const override;
};

} // namespace game
