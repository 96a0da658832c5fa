#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IQuestRelatedRotatingEventUIService;
class ITokenEntityController;
class ITokenEntitySystem;
class MarketGameStaticModel;

/// What every menu shows of a legendary ride: its looks, and how far its tokens have brought it.
class ISpecialRideUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;
    virtual std::string RideDesc() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;

    /// 0 while it is locked.
    virtual int Level() const = 0;
    int CurrentLevelIndex() const { return Level(); }
    virtual int TotalLevels() const = 0;
    bool IsAtMaxLevel() const { return Level() >= TotalLevels(); }

    // The tokens that it has, that its next level takes, and that it lacks for that.
    virtual int TokensCurrentLevel() const = 0;
    virtual int TotalTokensCurrentLevel() const = 0;
    int LackingTokens() const { return std::max(TotalTokensCurrentLevel() - TokensCurrentLevel(), 0); }
};

/// Reads a ride of the tables, and its token entity as it is at the moment.
class SpecialRideUIModel : public virtual ISpecialRideUIModel {
public:
    static void Describe(Type<SpecialRideUIModel>& type);

    explicit SpecialRideUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    std::string RideId() const override { return _rideId; }
    std::string RideName() const override;
    std::string RideDesc() const override;
    Ref<Sprite> RideIcon() const override;
    Ref<Sprite> TokenIcon() const override;
    int Level() const override;
    int TotalLevels() const override;
    int TokensCurrentLevel() const override;
    int TotalTokensCurrentLevel() const override { return TokensToLeave(Level()); }

    /// The last level counts as the one before it.
    int TokensToLeave(int level) const;
    ITokenEntityController& TokenEntity() const;

protected:
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<Container> _diContainer;

private:
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<MarketGameStaticModel> _staticModel;
    std::string _rideId;
};

} // namespace game
