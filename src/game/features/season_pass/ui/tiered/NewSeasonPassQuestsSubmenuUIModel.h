#pragma once

#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

class ITierQuestsWidgetUIModel;

/// The page of quests. A tier is one of `PassTiers`.
class INewSeasonPassQuestsSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<ITierQuestsWidgetUIModel> TierQuestsModel(const std::string& tierId) const = 0;
    /// In seconds; 0 when the quests do not change all at once.
    virtual int TimeToReset() const = 0;
};

class NewSeasonPassQuestsSubmenuUIModel : public INewSeasonPassQuestsSubmenuUIModel, public SeasonPassUIModel {
public:
    using SeasonPassUIModel::SeasonPassUIModel;

    Ref<ITierQuestsWidgetUIModel> TierQuestsModel(const std::string& tierId) const override;
    int TimeToReset() const override { return 0; }
};

} // namespace game
