/*
 * Declares what the roulette's widgets may ask for, as two interfaces, and the classes that answer
 * from the game's data. The widgets depend on the interfaces alone, so the services behind them
 * can change without touching the view. The wheel's model creates the slice models.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IRouletteRewardStaticModel;
class IRouletteSystem;
class MarketGameStaticModel;
class RotatingEventsRewardsUIService;
class TimeWarpService;

/// A slice as the wheel shows it.
class IUIRouletteRewardModel : public virtual Object {
public:
    virtual std::string ID() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    /// Of a time warp, the money that it would bring now.
    virtual std::string AmountText() const = 0;
    virtual Color BaseColor() const = 0;
    virtual Color GradientColor() const = 0;
    virtual Color FrameColor() const = 0;
};

class UIRouletteRewardModel : public IUIRouletteRewardModel {
public:
    static void Describe(Type<UIRouletteRewardModel>& type);

    // The record is dereferenced by the getters without a check, so it must not be null.
    explicit UIRouletteRewardModel(Ref<IRouletteRewardStaticModel> reward) : _reward(std::move(reward)) {}

    std::string ID() const override;
    Ref<Sprite> Icon() const override;
    std::string AmountText() const override;
    Color BaseColor() const override;
    Color GradientColor() const override;
    Color FrameColor() const override;

private:
    // A text that does not parse as a colour gives black, so a bad table entry still yields a
    // usable colour.
    static Color ParseOrBlack(const std::string& text) { return Color::Parse(text).value_or(Color::Rgb(0)); }

    Inject<RotatingEventsRewardsUIService> _rewardsUIService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<TimeWarpService> _timeWarpService;
    Ref<IRouletteRewardStaticModel> _reward;
};

/// The wheel of the current tier.
class IUIRouletteModel : public virtual Object {
public:
    virtual bool CanBePlayed() const = 0;
    virtual List<Ref<IUIRouletteRewardModel>> Rewards() const = 0;
};

class UIRouletteModel : public IUIRouletteModel {
public:
    static void Describe(Type<UIRouletteModel>& type);

    bool CanBePlayed() const override;
    List<Ref<IUIRouletteRewardModel>> Rewards() const override;

private:
    // Kept because the slices are created while the game runs, whenever Rewards is called.
    Inject<Container> _container;
    Inject<IRouletteSystem> _rouletteSystem;
};

} // namespace game
