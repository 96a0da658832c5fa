/*
 * Stands in for the figures behind the stellar prestige screens: the revamp menu, its in-progress
 * widget, the confirmation menu and the reset menu. Previews write the public fields and the menus
 * read them through the getters. No prestige formula runs here, so totals, bonuses and permissions
 * are independent inputs that have to be made consistent by hand.
 */
#pragma once

#include "game/features/prestige/ui/StellarPrestigeConfirmationMenu.h"
#include "game/features/prestige/ui/StellarPrestigeRevampMenuUIService.h"
#include "game/features/prestige/ui/StellarResetMenu.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

// Plain models that preview the prestige's menus without a park.

class TestPrestigeInProgressWidgetUIModel : public IPrestigeInProgressWidgetUIModel {
public:
    double CurrentStarsAmount() const override { return currentStarsAmount; }
    double StarsToBeObtainedAmount() const override { return starsToBeObtainedAmount; }
    double BonusPerStarAmount() const override { return bonusPerStarAmount; }

    double currentStarsAmount = 0;
    double starsToBeObtainedAmount = 0;
    // Not multiplied by either star amount; the getters return the three numbers as they were
    // written.
    double bonusPerStarAmount = 0;
};

class TestStellarPrestigeRevampMenuUIModel : public IStellarPrestigeRevampMenuUIModel {
public:
    double CurrentStarsAmount() const override { return currentStarsAmount; }
    double BaseStarEarningsBonus() const override { return baseStarEarningsBonus; }
    double BaseStarsToBeObtainedAmount() const override { return baseStarsToBeObtainedAmount; }
    double BonusStarsToBeObtainedAmount() const override { return bonusStarsToBeObtainedAmount; }
    double TotalStarsToBeObtainedAmount() const override { return totalStarsToBeObtainedAmount; }
    double BonusToObtainAmount() const override { return bonusToObtainAmount; }
    Ref<IProgressBarModel> ProgressToNextStar() const override { return progressToNextStar; }
    bool CanApplyPrestige() const override { return canApplyPrestige; }
    int MinStarsNeeded() const override { return minStarsNeeded; }
    Ref<IPrestigeInProgressWidgetUIModel> PrestigeInProgressWidgetUIModel() const override {
        return prestigeInProgressWidgetUIModel;
    }
    int CurrentStarGenerationLevel() const override { return currentStarGenerationLevel; }
    double BaseStarGenerationBonus() const override { return baseStarGenerationBonus; }
    double TotalStarGenerationBonus() const override { return totalStarGenerationBonus; }
    bool IsStarGenerationBonusMaxLevel() const override { return isStarGenerationBonusMaxLevel; }
    Ref<IResourceUIModel> LevelUpStarGenerationCost() const override { return levelUpStarGenerationCost; }

    double currentStarsAmount = 0;
    double baseStarEarningsBonus = 0;
    double baseStarsToBeObtainedAmount = 0;
    double bonusStarsToBeObtainedAmount = 0;
    // Not the sum of the base and bonus fields: with 10 base stars and 5 bonus stars this stays 0
    // until 15 is written here.
    double totalStarsToBeObtainedAmount = 0;
    double bonusToObtainAmount = 0;
    Ref<IProgressBarModel> progressToNextStar;
    // Not checked against minStarsNeeded: 50 current stars with a minimum of 10 still reports
    // false until this is set.
    bool canApplyPrestige = false;
    int minStarsNeeded = 0;
    // Holds a whole nested model. Its star amounts are separate from the ones in this class, so a
    // preview that shows both has to fill both.
    Ref<IPrestigeInProgressWidgetUIModel> prestigeInProgressWidgetUIModel;
    int currentStarGenerationLevel = 0;
    double baseStarGenerationBonus = 0;
    double totalStarGenerationBonus = 0;
    // Doesn't follow currentStarGenerationLevel, and setting it leaves levelUpStarGenerationCost
    // in place.
    bool isStarGenerationBonusMaxLevel = false;
    Ref<IResourceUIModel> levelUpStarGenerationCost;
};

class TestStellarPrestigeConfirmationMenuUIModel : public IStellarPrestigeConfirmationMenuUIModel {
public:
    double StarsToObtain() const override { return starsToObtain; }
    double BonusToObtain() const override { return bonusToObtain; }

    double starsToObtain = 0;
    // Kept apart from starsToObtain, so changing the stars alone leaves the old bonus on the
    // model.
    double bonusToObtain = 0;
};

class TestStellarResetMenuModel : public IStellarResetMenuModel {
public:
    double BonusPercentagePerStar() const override { return bonusPercentagePerStar; }
    int CurrentStars() const override { return currentStars; }
    int StarsToAdd() const override { return starsToAdd; }

    double bonusPercentagePerStar = 0;
    // Whole numbers here, unlike the double star amounts in the other models of this header, so a
    // fractional value assigned to it loses its fraction.
    int currentStars = 0;
    int starsToAdd = 0;
};

} // namespace game
