/*
 * Supplies hand-filled data for the older ride menus, from a single build card up to the whole
 * token ride menu. The getters return their fields unchanged, so a preview works with exactly what
 * was assigned beforehand. The models nest: the token ride menu holds a submenu, the submenu holds
 * an info model and a bonuses model, and the bonuses model holds the bonus and skin lists. A Ref
 * left unassigned is returned as it is, with no substitute.
 */
#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/legendary_rides/ui/older/BuildSpecialRideMenu.h"
#include "game/features/legendary_rides/ui/older/ISpecialRideTokensMenuService.h"
#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"
#include "game/features/legendary_rides/ui/older/TokenRideMenu.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"

namespace game {

// Plain models that preview the older menus of the legendary rides without a park.

class TestBuildSpecialRideWidgetModel : public IBuildSpecialRideWidgetModel {
public:
    std::string RideId() const override { return rideId; }
    std::string RideName() const override { return rideName; }
    Ref<Sprite> RideIllustration() const override { return rideIllustration; }
    int Level() const override { return level; }
    bool IsAssigned() const override { return isAssigned; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    int CurrentTokensAmount() const override { return currentTokensAmount; }
    int MaxTokensAmount() const override { return maxTokensAmount; }
    bool IsMaxed() const override { return isMaxed; }

    std::string rideId;
    std::string rideName;
    Ref<Sprite> rideIllustration;
    int level = 0;
    bool isAssigned = false;
    Ref<Sprite> rideIcon;
    // The token counts, level and isMaxed are not derived from each other. With 10 of 10 tokens
    // set, isMaxed still reads false until it is switched on.
    int currentTokensAmount = 0;
    int maxTokensAmount = 0;
    bool isMaxed = false;
};

class TestBuildSpecialRideMenuModel : public IBuildSpecialRideMenuModel {
public:
    List<Ref<IBuildSpecialRideWidgetModel>> RideModels() const override { return rideModels; }

    // The elements are typed by the interface, so the list is not limited to
    // TestBuildSpecialRideWidgetModel.
    List<Ref<IBuildSpecialRideWidgetModel>> rideModels;
};

class TestSpecialRideTokensMenuModel : public ISpecialRideTokensMenuModel {
public:
    std::string RideName() const override { return rideName; }
    Ref<Sprite> RideIllustration() const override { return rideIllustration; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    int OldLevel() const override { return oldLevel; }
    // The spelling of this name, and of NewTokentsAmount, has to match the interface, since
    // override makes the compiler reject a method that overrides nothing.
    int OldTokentsAmount() const override { return oldTokensAmount; }
    int OldMaxTokensAmount() const override { return oldMaxTokensAmount; }
    int NewLevel() const override { return newLevel; }
    int NewTokentsAmount() const override { return newTokensAmount; }
    int NewMaxTokensAmount() const override { return newMaxTokensAmount; }
    bool NewLevelIsMaxLevel() const override { return newLevelIsMaxLevel; }
    List<int> MaxTokensPerLevel() const override { return maxTokensPerLevel; }

    std::string rideName;
    Ref<Sprite> rideIllustration;
    Ref<Sprite> rideIcon;
    // The old and new groups are filled separately and nothing computes one from the other. To
    // preview a step from level 2 to level 3, set oldLevel to 2 and newLevel to 3, then fill the
    // token amounts and limits of both sides by hand.
    int oldLevel = 0;
    int oldTokensAmount = 0;
    int oldMaxTokensAmount = 0;
    int newLevel = 0;
    int newTokensAmount = 0;
    int newMaxTokensAmount = 0;
    // Not worked out from newLevel or from the length of maxTokensPerLevel, so a preview of the
    // final level has to set it.
    bool newLevelIsMaxLevel = false;
    List<int> maxTokensPerLevel;
};

class TestTokenRideInfoWidgetUIModel : public ITokenRideInfoWidgetUIModel {
public:
    Ref<Sprite> Icon() const override { return icon; }
    int Level() const override { return level; }
    std::string NameLocalized() const override { return nameLocalized; }
    std::string DescLocalized() const override { return descLocalized; }
    List<Ref<IGeneratorStatWidgetUIModel>> StatsModels() const override { return statsModels; }

    Ref<Sprite> icon;
    int level = 0;
    std::string nameLocalized;
    std::string descLocalized;
    List<Ref<IGeneratorStatWidgetUIModel>> statsModels;
};

class TestTokenRideBonusesInfoWidgetUIModel : public ITokenRideBonusesInfoWidgetUIModel {
public:
    int CurrentLevel() const override { return currentLevel; }
    int TotalLevels() const override { return totalLevels; }
    Ref<Sprite> TokenIcon() const override { return tokenIcon; }
    int LackingTokens() const override { return lackingTokens; }
    // The level argument is ignored: asking for level 1 or level 5 yields the same bonusModels.
    // GetSkinModelsForLevel does likewise with skinModels, so stepping through levels in a preview
    // does not change either list.
    List<Ref<ISpecialRideBonusUIModel>> GetBonusModelsForLevel(int) const override { return bonusModels; }
    List<Ref<ISpecialRideSkinUIModel>> GetSkinModelsForLevel(int) const override { return skinModels; }

    // No range is enforced against totalLevels: a current level of 4 out of 3 is returned as
    // given.
    int currentLevel = 0;
    int totalLevels = 0;
    Ref<Sprite> tokenIcon;
    // Set directly, as this model holds no token counts from which it could be computed.
    int lackingTokens = 0;
    List<Ref<ISpecialRideBonusUIModel>> bonusModels;
    List<Ref<ISpecialRideSkinUIModel>> skinModels;
};

class TestTokenRideInfoSubmenuUIModel : public ITokenRideInfoSubmenuUIModel {
public:
    Ref<ITokenRideInfoWidgetUIModel> TokenRideInfo() const override { return tokenRideInfo; }
    Ref<ITokenRideBonusesInfoWidgetUIModel> TokenRideBonusesInfo() const override { return tokenRideBonusesInfo; }

    // Neither getter checks its Ref, so assign both parts before giving the submenu to code that
    // dereferences them.
    Ref<ITokenRideInfoWidgetUIModel> tokenRideInfo;
    Ref<ITokenRideBonusesInfoWidgetUIModel> tokenRideBonusesInfo;
};

class TestTokenRideMenuUIModel : public ITokenRideMenuUIModel {
public:
    Ref<ITokenRideInfoSubmenuUIModel> InfoSubmenu() const override { return infoSubmenu; }

    Ref<ITokenRideInfoSubmenuUIModel> infoSubmenu;
};

} // namespace game
