/*
 * Separates what the prizes page shows from where it comes from. The page knows only the
 * interface; the implementation reads the running event through RotatingEventUIModel. A second
 * model supplies the prizes of whichever tier it was created for.
 */
#pragma once

#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

class IMilestonesProgressBarUIModel;
class IPassTicketWidgetUIModel;
class IQuestRotatingEventPrizesProgressBarModel;

/// The event's level, and the prizes of its two tiers.
class IQuestRotatingEventHubPrizesSubmenuUIModel : public ISubMenuUIModel {
public:
    /// How many goals have been reached.
    virtual int Level() const = 0;
    // The implementation below creates a model for each call to this and the getters that follow,
    // so two results are separate objects.
    virtual Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const = 0;
    virtual Ref<IPassTicketWidgetUIModel> FreePassTicketModel() const = 0;
    virtual Ref<IPassTicketWidgetUIModel> PremiumPassTicketModel() const = 0;
    // Free and premium prizes with the same index share a goal, since both tiers are paired with
    // one list.
    virtual Ref<ITierPrizesWidgetUIModel> FreeTierPrizesModel() const = 0;
    virtual Ref<ITierPrizesWidgetUIModel> PremiumTierPrizesModel() const = 0;
};

/// Those of the running event.
class QuestRotatingEventHubPrizesSubmenuUIModel : public IQuestRotatingEventHubPrizesSubmenuUIModel,
                                                  public RotatingEventUIModel {
public:
    int Level() const override;
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override;
    Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const override;
    Ref<IPassTicketWidgetUIModel> FreePassTicketModel() const override;
    Ref<IPassTicketWidgetUIModel> PremiumPassTicketModel() const override;
    Ref<ITierPrizesWidgetUIModel> FreeTierPrizesModel() const override;
    Ref<ITierPrizesWidgetUIModel> PremiumTierPrizesModel() const override;

private:
    Ref<IPassTicketWidgetUIModel> TicketOf(const std::string& tierId) const;
};

/// The prizes of one tier, in the order of their goals.
class QuestRotatingEventTierPrizesWidgetUIModel : public ITierPrizesWidgetUIModel, public RotatingEventUIModel {
public:
    // The id is taken by value and moved, so a temporary string is not copied.
    explicit QuestRotatingEventTierPrizesWidgetUIModel(std::string tierId) : _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    // Builds the list anew on each call; callers that loop over it should fetch it once.
    List<Ref<IPrizeGoalWidgetUIModel>> Prizes() const override;

private:
    std::string _tierId;
};

} // namespace game
