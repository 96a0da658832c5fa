#pragma once

#include "game/park/ui/statistics/IRideStatsWidgetUIModel.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class LegendaryRideBonusWidgetPool;
class PremiumRideBonusWidgetPool;
class StandardRideStatsStatesWidget;
class StatsLegendaryRideBonusWidgetPool;

/// The card of a built ride, in one of the layouts.
class RideStatsWidget : public BaseWidgetOf<IRideStatsWidgetUIModel, IRideStatsWidgetEventsListener>,
                        public IMultiTypePoolElement {
public:
    static void Describe(Type<RideStatsWidget>& type);

    std::string SceneObjectType() const override { return EnumName(_cardLayout); }

private:
    IRideStatsWidgetUIModel::eCardLayout _cardLayout = IRideStatsWidgetUIModel::eCardLayout::STANDARD;
};

/// Gives each ride the card of its layout.
class RideStatsWidgetPool
    : public WidgetMultiTypePool<RideStatsWidget, IRideStatsWidgetUIModel, IRideStatsWidgetEventsListener> {
protected:
    std::string GetSceneObjectType(const Ref<IRideStatsWidgetUIModel>& ride) const override;
};

/// What every card has: the ride's picture, name and level, and the button that leads to it.
class RideStatsHeading {
public:
    static constexpr const char* GENERATOR_NAVIGATION = "GENERATOR";
    static constexpr const char* GENERATOR_TOKEN_NAVIGATION = "GENERATOR_TOKEN";

    static void Describe(Type<RideStatsHeading>& type);

protected:
    void RefreshHeading(const IRideStatsWidgetUIModel& ride) const;
    static void RequestSearch(const IRideStatsWidgetUIModel& ride, const Ref<IRideStatsWidgetEventsListener>& listener);

    Ref<GalvoraButton> _searchButton;

private:
    Ref<Image> _icon;
    Ref<Label> _name;
    Ref<Label> _level;
};

/// A card without states.
class RideStatsCommonWidget : public RideStatsWidget, public RideStatsHeading {
protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override { RefreshHeading(*_model); }

private:
    void OnSearchButtonClicked() { RequestSearch(*_model, _listener); }
};

/// The card of a premium ride, with its bonuses.
class PremiumRideStatsWidget : public RideStatsCommonWidget {
public:
    static void Describe(Type<PremiumRideStatsWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<PremiumRideBonusWidgetPool> _bonusWidgetPool;
};

/// The card of a token ride, with its bonuses for the whole park and for single rides.
class LegendaryRideStatsWidget : public RideStatsCommonWidget {
public:
    static void Describe(Type<LegendaryRideStatsWidget>& type);

protected:
    void SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<LegendaryRideBonusWidgetPool> _globalBonusWidgetPool;
    Ref<StatsLegendaryRideBonusWidgetPool> _specificBonusWidgetPool;
    bool _areBonusesBound = false;
};

/// The card of a ride that earns money. Its states do the work.
class StandardRideStatsWidget : public RideStatsWidget {
public:
    static void Describe(Type<StandardRideStatsWidget>& type);

protected:
    void SetDataInternal(const Ref<IRideStatsWidgetUIModel>& model) override;
    void SetListenerInternal(const Ref<IRideStatsWidgetEventsListener>& listener) override;
    void RefreshInternal() override;

private:
    Ref<StandardRideStatsStatesWidget> _statesWidget;
};

} // namespace game
