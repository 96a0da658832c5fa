/*
 * Separates what the menu reads from where it comes from: the menu knows the interface, and the
 * implementation answers from one season pass. The part models are handed out as interfaces too,
 * so forward declarations are enough here.
 */
#pragma once

#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"

namespace engine {
class Sprite;
}

namespace game {

class ILegendaryManagerBannerWidgetUIModel;
class INewSeasonPassPrizesSubmenuUIModel;
class INewSeasonPassQuestsSubmenuUIModel;
class ISeasonPassOfferPurchaseWidgetUIModel;

/// What the menu with three tiers shows.
class INewSeasonPassMenuUIModel : public virtual Object {
public:
    virtual int TimeLeft() const = 0;
    virtual std::string Title() const = 0;
    virtual Ref<Sprite> MainIllustration() const = 0;
    virtual Ref<Sprite> SecondaryIllustration() const = 0;
    virtual Ref<ILegendaryManagerBannerWidgetUIModel> LegendaryManagerBannerModel() const = 0;
    virtual Ref<ISeasonPassOfferPurchaseWidgetUIModel> OfferPurchaseModel() const = 0;
    virtual Ref<INewSeasonPassPrizesSubmenuUIModel> PrizesSubmenuModel() const = 0;
    virtual Ref<INewSeasonPassQuestsSubmenuUIModel> QuestsSubmenuModel() const = 0;
};

// Joins the menu's interface with SeasonPassUIModel, whose constructors it takes over. The service
// creates one with the current pass whenever it is asked for the menu's model.
class NewSeasonPassMenuUIModel : public INewSeasonPassMenuUIModel, public SeasonPassUIModel {
public:
    using SeasonPassUIModel::SeasonPassUIModel;

    // Never below zero: a pass that ended 5 units ago gives 0, not -5.
    int TimeLeft() const override { return std::max(_pass->GetTimeLeftActive(), 0); }
    std::string Title() const override;
    Ref<Sprite> MainIllustration() const override;
    Ref<Sprite> SecondaryIllustration() const override;
    Ref<ILegendaryManagerBannerWidgetUIModel> LegendaryManagerBannerModel() const override;
    Ref<ISeasonPassOfferPurchaseWidgetUIModel> OfferPurchaseModel() const override;
    Ref<INewSeasonPassPrizesSubmenuUIModel> PrizesSubmenuModel() const override;
    Ref<INewSeasonPassQuestsSubmenuUIModel> QuestsSubmenuModel() const override;
};

} // namespace game
