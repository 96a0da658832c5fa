/*
 * Declares the pass offer and its reward tiles, two models that read a rotating event through the
 * controller given to them. The controller may be empty, so the methods that use it check it
 * first.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/shop/ui/ShopOfferWidget.h"

namespace game {

/// The event's pass, as an offer with a tile for each kind of its rewards.
class RotatingEventSeasonPassShopOfferWidgetModel : public IShopOfferWidgetModel, public RotatingEventUIModel {
public:
    explicit RotatingEventSeasonPassShopOfferWidgetModel(const Ref<RotatingEventBaseController>& controller)
        : _controller(controller) {}

    Ref<Sprite> Icon() const override;
    std::string Price() const override;
    bool IsOfferActive() const override {
        // The empty check must stay in front, as the other two call through the controller. Owning
        // the pass is enough to end the offer, even while the event still runs.
        return _controller && !_controller->hasFinished() && !_controller->HasPremiumPass();
    }
    std::string InAppId() const override;
    List<Ref<IRewardShopOfferWidgetModel>> Rewards() const override;

private:
    Ref<RotatingEventBaseController> _controller; ///< Empty without a quest event.
};

/// All that the pass grants of one thing.
class RotatingEventRewardShopOfferWidgetModel : public IRewardShopOfferWidgetModel, public RotatingEventUIModel {
public:
    // Compared with the upper-cased type, so it has to stay in upper case.
    static constexpr const char* TOKEN_ENTITY_REWARD = "TOKEN_ENTITY";

    RotatingEventRewardShopOfferWidgetModel(const Ref<RotatingEventBaseController>& controller, const std::string& type,
                                            std::string internalId)
        : _controller(controller), _type(ToUpper(type)), _internalId(std::move(internalId)) {}

    eTemplateType TemplateType() const override;
    Ref<Sprite> Icon() const override;
    std::string Quantity() const override;
    bool HasRewards() const override { return true; }

private:
    Ref<RotatingEventBaseController> _controller;
    std::string _type;
    std::string _internalId;
};

} // namespace game
