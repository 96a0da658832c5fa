/*
 * Defines what a prize's card may ask, and the implementation that answers from the server's prize
 * and the injected services. One interface covers all kinds of prize, so some answers have a
 * meaning for one kind only and are empty or neutral for the rest. The constructor takes the
 * prize, and the ball's picture is picked afterwards, on injection.
 */
#pragma once

#include "game/base/server/GachaPrizesModel.h"
#include "game/park/currencies/eResource.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GachaponUISettings;
class GalvoraUISystem;
class GeneratorManagerRaritySettings;
class ICollectionBannerUIModel;
class ICollectionsSystem;
class ICollectionsUIService;
class IFigureUIModel;
class IGachaponService;
class IGeneratorManagersUIService;
class MarketSystem;

/// A prize as its card shows it.
class IGachaponRewardUIModel : public virtual Object {
public:
    // What it identifies depends on the kind: a resource, a manager or a collectible. Check
    // GachaType before looking it up.
    virtual std::string Id() const = 0;
    // The return type is qualified because the method has the same name and hides the type inside
    // the class.
    virtual game::GachaType GachaType() const = 0;
    /// Only for a prize of resources.
    virtual std::optional<eResource> Resource() const = 0;

    virtual Ref<Sprite> BallIcon() const = 0;
    // Null for an unexpected kind, or for a resource without settings.
    virtual Ref<Sprite> RewardIcon() const = 0;
    // The full amount won; IsNew subtracts it from the player's total.
    virtual double RewardAmount() const = 0;
    // Falls back to the id where no name is looked up.
    virtual std::string RewardName() const = 0;

    // Of a manager.
    virtual std::string RarityName() const = 0;
    virtual Ref<Sprite> ManagerTokenIcon() const = 0;
    virtual Color RarityColor() const = 0;

    // Asks by id whatever the kind, so call it only for a collectible.
    virtual Ref<IFigureUIModel> CollectibleFigure() const = 0;
    /// The machine has multiplied it.
    virtual bool HasPremium() const = 0;
    /// The player had never won any of it. Ask once the prize has been added.
    virtual bool IsNew() const = 0;
    /// Of a collectible.
    virtual Ref<ICollectionBannerUIModel> CollectionUIModel() const = 0;
};

class GachaponRewardUIModel : public IGachaponRewardUIModel {
public:
    static void Describe(Type<GachaponRewardUIModel>& type);

    // The prize must not be null, as the getters read it unchecked.
    explicit GachaponRewardUIModel(Ref<GachaPrizesModel> prize) : _prize(std::move(prize)) {}
    // Picks the ball here and not in the constructor, because the settings are injected and not
    // yet there during construction.
    void OnInject() override;

    // The prize's json field is used as the plain id, with no parsing.
    std::string Id() const override { return _prize->json; }
    game::GachaType GachaType() const override { return _prize->Type(); }
    std::optional<eResource> Resource() const override;
    Ref<Sprite> BallIcon() const override { return _ballIcon; }
    Ref<Sprite> RewardIcon() const override;
    double RewardAmount() const override { return _prize->value; }
    std::string RewardName() const override;
    std::string RarityName() const override;
    Ref<Sprite> ManagerTokenIcon() const override;
    Color RarityColor() const override;
    Ref<IFigureUIModel> CollectibleFigure() const override;
    bool HasPremium() const override;
    bool IsNew() const override;
    Ref<ICollectionBannerUIModel> CollectionUIModel() const override;

private:
    /// Empty for a prize that is no manager.
    Ref<GeneratorManagerRaritySettings> Rarity() const;

    Inject<GachaponUISettings> _settings;
    Inject<IGachaponService> _gachaponService;
    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<ICollectionsUIService> _collectionsUIService;
    Inject<IGeneratorManagersUIService> _managersUIService;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<GachaPrizesModel> _prize;
    // The one value kept from a lookup, since asking again could give a different ball.
    Ref<Sprite> _ballIcon;
};

} // namespace game
