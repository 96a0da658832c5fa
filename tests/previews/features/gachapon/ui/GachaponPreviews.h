/*
 * Provides preview models for the gachapon menu, its offers, its machine and a single reward. The
 * menu model is the root: it refers to two offers and a machine through their interfaces, and a
 * preview builds those first and assigns them. Getters return fields as they are, with no rules
 * between them, so it is up to the preview to choose values that fit together. The offer's price
 * is the exception, being fixed.
 */
#pragma once

#include "game/features/gachapon/ui/GachaponMenuModel.h"
#include "game/features/gachapon/ui/GachaponOfferUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponMachineUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestGachaponMenuModel : public IGachaponMenuModel {
public:
    // Answers from hasOffer, so that is the field to set for a menu with a rewards multiplier.
    bool HasRewardsMultiplier() const override { return hasOffer; }
    int CostTickets() const override { return costTickets; }
    Ref<IGachaponOfferUIModel> GachaponDoubleRewardModel() const override { return doubleRewardModel; }
    Ref<IGachaponOfferUIModel> GachaponFastTicketsModel() const override { return fastTicketsModel; }
    Ref<IGachaponMachineUIModel> GachaponMachineModel() const override { return machineModel; }
    int CurrentTickets() const override { return currentTickets; }
    int MaxTickets() const override { return maxTickets; }
    float TimeLeftNewTickets() const override { return timeLeftNewTickets; }
    int NewTicketsAmount() const override { return newTicketsAmount; }

    bool hasOffer = false;
    // Starts at 1 while currentTickets starts at 0, so an untouched model describes a player who
    // cannot afford a turn.
    int costTickets = 1;
    Ref<IGachaponOfferUIModel> doubleRewardModel;
    Ref<IGachaponOfferUIModel> fastTicketsModel;
    Ref<IGachaponMachineUIModel> machineModel;
    int currentTickets = 0;
    int maxTickets = 0;
    // Does not count down by itself; the getter gives the same time until the field is changed.
    float timeLeftNewTickets = 0;
    int newTicketsAmount = 0;
};

class TestGachaponOfferUIModel : public IGachaponOfferUIModel {
public:
    std::string InAppId() const override { return inAppId; }
    std::string Title() const override { return title; }
    std::string Desc() const override { return desc; }
    bool HasPurchased() const override { return hasPurchased; }
    // Constant, with no field behind it, so every preview offer shows the same price.
    std::string Price() const override { return "0"; }

    std::string inAppId;
    std::string title;
    std::string desc;
    bool hasPurchased = false;
};

class TestGachaponMachineUIModel : public IGachaponMachineUIModel {
public:
    bool HasPremiumMachine() const override { return hasPremiumMachine; }
    int Multiplier() const override { return multiplier; }

    bool hasPremiumMachine = false;
    // One is the neutral factor, so rewards are not multiplied unless the preview says so.
    int multiplier = 1;
    Ref<IGachaponRewardUIModel> rewardModel;
};

class TestGachaponRewardUIModel : public IGachaponRewardUIModel {
public:
    std::string Id() const override { return id; }
    // The type is written with its namespace because, inside this class, the plain name means this
    // method. The field below needs the same qualification.
    game::GachaType GachaType() const override { return gachaType; }
    std::optional<eResource> Resource() const override { return resource; }
    Ref<Sprite> BallIcon() const override { return ballIcon; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    double RewardAmount() const override { return rewardAmount; }
    std::string RewardName() const override { return rewardName; }
    std::string RarityName() const override { return rarityName; }
    Ref<Sprite> ManagerTokenIcon() const override { return managerTokenIcon; }
    Color RarityColor() const override { return rarityColor; }
    Ref<IFigureUIModel> CollectibleFigure() const override { return collectibleFigure; }
    bool HasPremium() const override { return hasPremium; }
    bool IsNew() const override { return isNew; }
    Ref<ICollectionBannerUIModel> CollectionUIModel() const override { return collectionUIModel; }

    std::string id;
    game::GachaType gachaType{};
    // Empty by default, which marks a reward that is not a resource; a preview of a resource
    // reward has to set it.
    std::optional<eResource> resource;
    Ref<Sprite> ballIcon;
    Ref<Sprite> rewardIcon;
    double rewardAmount = 0;
    std::string rewardName;
    std::string rarityName;
    Ref<Sprite> managerTokenIcon;
    Ref<Sprite> affinityIcon;
    Color rarityColor;
    Ref<IFigureUIModel> collectibleFigure;
    bool hasPremium = false;
    // Independent of the other fields, so a new figure needs both this flag and collectibleFigure
    // set.
    bool isNew = false;
    Ref<ICollectionBannerUIModel> collectionUIModel;
};

} // namespace game
