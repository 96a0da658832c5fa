/*
 * Declares the scoreboard menu with the two interfaces it works through. The model answers what to
 * display and the service carries out the player's choice, so the menu itself holds no ranking or
 * reward logic. A model is fetched for each showing, and its answer about selectable rewards is
 * passed back to the service on a claim.
 */
#pragma once

#include "game/features/rotating_events/ui/hub/EventRankingListWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class IRotatingEventScoreboardMenuUIModel : public virtual Object {
public:
    virtual bool HasLocalUserRewards() const = 0;
    // Whether the player still has to pick a reward. If true, HasLocalUserRewards is true as well.
    virtual bool HasSelectableReward() const = 0;
    virtual Color PositionTitleColor() const = 0;
    virtual std::string PositionTitle() const = 0;
    virtual std::string PositionInfo() const = 0;
    virtual List<Ref<IRankingWidgetUIModel>> RankingModels() const = 0;

    /// Empty for a player who never took part.
    virtual Ref<IRankingWidgetUIModel> LocalRankingModel() const = 0;
};

class IRotatingEventScoreboardMenuUIService : public virtual Object {
public:
    virtual Ref<IRotatingEventScoreboardMenuUIModel> GetMenuUIModel() const = 0;
    // The flag comes from HasSelectableReward and decides whether a selection menu follows.
    virtual void ClaimRankingRewards(bool needsToSelect) = 0;
    virtual void ContinueWithoutRewards() = 0;
};

/// The final ranking of the ended event. It is left by claiming its prizes, or by going on without any.
class RotatingEventScoreboardMenu : public MarketMenu {
public:
    static void Describe(Type<RotatingEventScoreboardMenu>& type);

    bool AllowsHeaderButtonsCallbacks() const override { return false; }
    // Deliberately empty: the back button must not bypass claiming or continuing.
    void OnAndroidBackButtonClicked() override {}

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;

private:
    Inject<IRotatingEventScoreboardMenuUIService> _menuService;
    Ref<EventRankingListWidget> _ranking;
    Ref<Node> _notRankedPosition;
    Ref<Label> _positionTitleLabel;
    Ref<Label> _positionInfoLabel;
    Ref<Label> _positionLabel;
    Ref<GalvoraButton> _claimButton;
    Ref<GalvoraButton> _continueButton;
    // Replaced on each PreShow, and empty before the first.
    Ref<IRotatingEventScoreboardMenuUIModel> _model;
};

} // namespace game
