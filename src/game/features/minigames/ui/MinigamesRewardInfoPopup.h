/*
 * Declares a reward popup in layers: a model that lists the reward's parts, a widget for one part,
 * and a pool that brings the two together. The popup knows its model by the interface, so another
 * source of rewards can take the place of the concrete model.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class IWeekdayEventRewardStaticModel;
class IWeekdayEventUIService;

/// What one reward of an event holds.
class IMinigamesRewardInfoPopupModel : public virtual Object {
public:
    virtual List<Ref<IRewardInfoWidgetModel>> Rewards() const = 0;
};

class MinigamesRewardInfoPopupModel : public IMinigamesRewardInfoPopupModel {
public:
    static void Describe(Type<MinigamesRewardInfoPopupModel>& type);

    explicit MinigamesRewardInfoPopupModel(Ref<IWeekdayEventRewardStaticModel> reward);

    void OnInject() override;
    List<Ref<IRewardInfoWidgetModel>> Rewards() const override;

private:
    Inject<IWeekdayEventUIService> _weekdayEventUIService;
    // Read at injection to fill _rewards; the list does not follow it afterwards.
    Ref<IWeekdayEventRewardStaticModel> _reward;
    // Kept so that repeated refreshes get the same widget models.
    List<Ref<IRewardInfoWidgetModel>> _rewards;
};

/// One thing of a reward: its icon and amount.
class MinigamesRewardInfoWidget : public BaseWidgetOf<IRewardInfoWidgetModel> {
public:
    static void Describe(Type<MinigamesRewardInfoWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _amount;
};

// Empty because the pool template does the work; a type of its own lets it be registered.
class MinigamesRewardInfoWidgetPool : public WidgetPool<MinigamesRewardInfoWidget, IRewardInfoWidgetModel> {};

/// A bubble that lists what a reward holds.
class MinigamesRewardInfoPopup : public InfoPopupWidget<IMinigamesRewardInfoPopupModel> {
public:
    static void Describe(Type<MinigamesRewardInfoPopup>& type);

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    Ref<MinigamesRewardInfoWidgetPool> _pool;
    // While true, the popup is hidden at the end of its initialization.
    bool _hideOnInitialize = true;
};

} // namespace game
