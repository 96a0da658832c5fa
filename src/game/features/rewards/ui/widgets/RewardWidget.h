#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rewards/ui/IRewardUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class UIVisibilityAnimationBase;

/// Shows one type of reward in the rewards menu; by itself, its icon, name and amount. The menu refreshes it, says
/// whether the reward is alone, and then calls `Show`, `PlayRewardAnimation` and `Hide`.
class RewardWidget : public BaseWidgetOf<IRewardUIModel> {
public:
    static void Describe(engine::Type<RewardWidget>& type);

    eRewardType Type() const { return _type; }
    void SetType(eRewardType type) { _type = type; }

    /// It is one of several, or has come out of a ball.
    virtual void SetAsQueueReward() {}
    virtual void SetAsUniqueReward() {}

    virtual Sequence Show();
    virtual Sequence PlayRewardAnimation() { return NewSequence(); }
    virtual Sequence Hide();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;
    virtual void PreShow() {}
    virtual void PostHide() {}

    /// Whatever the amount, also a single one.
    void ShowAmount(const std::string& text);

    Ref<Label> _name;

private:
    void Appear();
    void Vanish();

    Ref<Image> _icon;
    Ref<Label> _amount;
    Ref<Node> _amountTab;
    Ref<UIVisibilityAnimationBase> _uiVisibilityAnimation;
    eRewardType _type = eRewardType::NONE;
    float _showSeconds = 0;
};

/// Tells the reward's name as a sentence.
class SpecialRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<SpecialRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _descriptionTab;
    Ref<Label> _description;
};

/// A pass of the season, over its own banner.
class SeasonPassRewardMenuWidget : public RewardWidget {
public:
    static void Describe(engine::Type<SeasonPassRewardMenuWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _backgroundImage;
    Ref<Label> _description;
};

/// Says what the extra money is for.
class ExtraMoneyRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<ExtraMoneyRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _description;
};

/// Says what the recycle points are for.
class ExtraCollectibleRecyclePointsRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<ExtraCollectibleRecyclePointsRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _description;
};

} // namespace game
