#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class IGeneratorManagerModel;
class IGeneratorManagersSystem;

/// What the pass's manager brings, and at which level.
class ILegendaryManagerBannerWidgetUIModel : public virtual Object {
public:
    enum class eState { MULTIPLY_INCOME };

    virtual eState State() const { return eState::MULTIPLY_INCOME; }
    /// A fraction: 0.5 is half as much again.
    virtual double MultiplierAmount() const = 0;
    virtual double RequiredLevel() const = 0;
};

ENUM_NAMES(ILegendaryManagerBannerWidgetUIModel::eState, MULTIPLY_INCOME);

/// The legendary manager at the last level.
class LegendaryManagerBannerWidgetUIModel : public ILegendaryManagerBannerWidgetUIModel {
public:
    static void Describe(Type<LegendaryManagerBannerWidgetUIModel>& type);

    double MultiplierAmount() const override;
    double RequiredLevel() const override;

private:
    const IGeneratorManagerModel& Manager() const;

    Inject<IGeneratorManagersSystem> _managersSystem;
};

class ILegendaryManagerBannerWidgetEventsListener : public virtual Object {
public:
    virtual void OnLegendaryManagerBannerButtonClicked() = 0;
};

/// Advertises the manager whom only the pass gives.
class LegendaryManagerBannerWidget
    : public WidgetWithStates<ILegendaryManagerBannerWidgetUIModel, ILegendaryManagerBannerWidgetEventsListener> {
protected:
    void SetListenerInternal(const Ref<ILegendaryManagerBannerWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
