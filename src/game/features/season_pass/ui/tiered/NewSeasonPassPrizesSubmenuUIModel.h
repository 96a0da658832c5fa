/*
 * Defines what the prizes page may ask of its model, and the implementation that answers from the
 * season pass. The view works through the interface: it reads the level and completion directly
 * and fetches a separate model for each part it shows. Tickets and tracks are requested by tier,
 * so the same two methods serve all three.
 */
#pragma once

#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

// Forward declarations are enough here because the types appear only inside Ref and Inject; code
// that calls into them must include their headers.
class IMilestonesProgressBarUIModel;
class INewSeasonPassProgressBarModel;
class IPassTicketWidgetUIModel;
class ITierPrizesWidgetUIModel;
class SeasonPassPointsUseCases;

/// The page of prizes. A tier is one of `PassTiers`.
class INewSeasonPassPrizesSubmenuUIModel : public ISubMenuUIModel {
public:
    /// The steps that the shown points reach.
    virtual int Level() const = 0;
    virtual bool IsCompleted() const = 0;
    virtual Ref<INewSeasonPassProgressBarModel> ProgressBarModel() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const = 0;
    virtual Ref<IPassTicketWidgetUIModel> PassTicketModel(const std::string& tierId) const = 0;
    virtual Ref<ITierPrizesWidgetUIModel> TierPrizesModel(const std::string& tierId) const = 0;
};

class NewSeasonPassPrizesSubmenuUIModel : public INewSeasonPassPrizesSubmenuUIModel, public SeasonPassUIModel {
public:
    static void Describe(Type<NewSeasonPassPrizesSubmenuUIModel>& type);
    using SeasonPassUIModel::SeasonPassUIModel;

    int Level() const override;
    // Asked of the pass itself, while Level goes through _pointsUseCases, so the two need not
    // change at the same moment.
    bool IsCompleted() const override { return Pass().HasCompletedAllSteps(); }
    Ref<INewSeasonPassProgressBarModel> ProgressBarModel() const override;
    Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const override;
    Ref<IPassTicketWidgetUIModel> PassTicketModel(const std::string& tierId) const override;
    Ref<ITierPrizesWidgetUIModel> TierPrizesModel(const std::string& tierId) const override;

private:
    Inject<SeasonPassPointsUseCases> _pointsUseCases;
};

} // namespace game
