/*
 * Supplies the tiered season pass menu and its parts with values set by hand. The menu model is
 * the root: its Refs lead to the banner, the offer and the two submenus, and the prizes submenu
 * leads on to the progress bars. What differs by tier is kept in maps keyed by tier id, which the
 * getters read directly. Fill the maps with an entry for each tier id that will be asked for
 * before showing a submenu.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/season_pass/ui/tiered/LegendaryManagerBannerWidget.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassProgressBarWidget.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"
#include "game/features/season_pass/ui/tiered/SeasonPassOfferPurchaseWidget.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

// Models that show the menu with three tiers without a pass.

namespace game {

// Completion is a separate flag, not worked out from the amounts: 5 of 5 still reports not
// completed until isCompleted is set.
class TestNewSeasonPassProgressBarModel : public INewSeasonPassProgressBarModel {
public:
    double CurrentAmount() const override { return currentAmount; }
    double MaxAmount() const override { return maxAmount; }
    // Returns the function itself rather than a text, so formatting is left to whoever asks.
    NumberToText NumberToTextMethod() const override { return NumberUtils::ToReadableValueNoDecimals; }
    bool IsCompleted() const override { return isCompleted; }

    double currentAmount = 0;
    // Starts at 1, so an untouched model stands for 0 of 1 and dividing the current amount by the
    // maximum gives 0, not 0/0.
    double maxAmount = 1;
    bool isCompleted = false;
};

class TestNewSeasonPassPrizesSubmenuUIModel : public INewSeasonPassPrizesSubmenuUIModel {
public:
    int Level() const override { return level; }
    bool IsCompleted() const override { return isCompleted; }
    Ref<INewSeasonPassProgressBarModel> ProgressBarModel() const override { return progressBar; }
    Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const override { return milestones; }
    Ref<IPassTicketWidgetUIModel> PassTicketModel(const std::string& tierId) const override {
        // Requires an entry under tierId: the lookup has no check or default of its own.
        return tickets.At(tierId);
    }
    Ref<ITierPrizesWidgetUIModel> TierPrizesModel(const std::string& tierId) const override {
        // Uses a different map from the tickets, so a tier needs an entry in both.
        return tracks.At(tierId);
    }

    int level = 0;
    bool isCompleted = false;
    Ref<INewSeasonPassProgressBarModel> progressBar;
    Ref<IMilestonesProgressBarUIModel> milestones;
    Map<std::string, Ref<IPassTicketWidgetUIModel>> tickets;
    Map<std::string, Ref<ITierPrizesWidgetUIModel>> tracks;
};

class TestNewSeasonPassQuestsSubmenuUIModel : public INewSeasonPassQuestsSubmenuUIModel {
public:
    // The quests have their own map of tiers, separate from the two in the prizes submenu.
    Ref<ITierQuestsWidgetUIModel> TierQuestsModel(const std::string& tierId) const override { return tiers.At(tierId); }
    int TimeToReset() const override { return timeToReset; }

    Map<std::string, Ref<ITierQuestsWidgetUIModel>> tiers;
    int timeToReset = 0;
};

class TestLegendaryManagerBannerWidgetUIModel : public ILegendaryManagerBannerWidgetUIModel {
public:
    double MultiplierAmount() const override { return multiplierAmount; }
    // Returned as a double, like the multiplier, so a fractional level would pass through
    // unrounded.
    double RequiredLevel() const override { return requiredLevel; }

    double multiplierAmount = 0;
    double requiredLevel = 0;
};

class TestSeasonPassOfferPurchaseWidgetUIModel : public ISeasonPassOfferPurchaseWidgetUIModel {
public:
    bool ShouldShow() const override { return shouldShow; }
    std::string OfferInAppId() const override { return offerInAppId; }
    Ref<Sprite> OfferIcon() const override { return offerIcon; }
    std::string Description() const override { return description; }
    std::string Price() const override { return price; }
    std::string TimedPrice() const override { return timedPrice; }
    float OffValue() const override { return offValue; }
    int TimeLeft() const override { return timeLeft; }

    // Starts as true, unlike the other flags here, so a fresh model reports that the offer should
    // show without further setup.
    bool shouldShow = true;
    std::string offerInAppId;
    Ref<Sprite> offerIcon;
    std::string description;
    std::string price;
    std::string timedPrice;
    // Passed on as stored and not worked out from the two prices, so keep it in line with them by
    // hand.
    float offValue = 0;
    int timeLeft = 0;
};

class TestNewSeasonPassMenuUIModel : public INewSeasonPassMenuUIModel {
public:
    int TimeLeft() const override { return timeLeft; }
    std::string Title() const override { return title; }
    Ref<Sprite> MainIllustration() const override { return mainIllustration; }
    Ref<Sprite> SecondaryIllustration() const override { return secondaryIllustration; }
    Ref<ILegendaryManagerBannerWidgetUIModel> LegendaryManagerBannerModel() const override { return banner; }
    Ref<ISeasonPassOfferPurchaseWidgetUIModel> OfferPurchaseModel() const override { return offer; }
    Ref<INewSeasonPassPrizesSubmenuUIModel> PrizesSubmenuModel() const override { return prizes; }
    Ref<INewSeasonPassQuestsSubmenuUIModel> QuestsSubmenuModel() const override { return quests; }

    int timeLeft = 0;
    std::string title;
    Ref<Sprite> mainIllustration;
    Ref<Sprite> secondaryIllustration;
    // Assign these four models before a widget reads them; the getters return them without a
    // check.
    Ref<ILegendaryManagerBannerWidgetUIModel> banner;
    Ref<ISeasonPassOfferPurchaseWidgetUIModel> offer;
    Ref<INewSeasonPassPrizesSubmenuUIModel> prizes;
    Ref<INewSeasonPassQuestsSubmenuUIModel> quests;
};

} // namespace game
