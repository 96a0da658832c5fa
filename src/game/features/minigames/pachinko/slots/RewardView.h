/*
 * Declares a slot that holds a reward model, shows its multiplier and times the ball inside. The
 * timer and the inside flag are separate because a paid ball may remain in the slot with no wait
 * running.
 */
#pragma once

#include "engine/physics/plane/Collider2D.h"
#include "game/Game.h"

namespace engine {
class Label;
class ParticleSystem;
class Sprite;
}

namespace game {

class IPachinkoRewardModel;
class IRewardTriggerElement;
class IRewardsDataService;
class IRewardsEventsEmitter;

/// A slot. The ball that came in last is paid once it has stayed long enough.
class RewardView : public Component, public IContactListener2D {
public:
    static void Describe(Type<RewardView>& type);

    struct RewardIconSetting {
        static void Describe(Type<RewardIconSetting>& type);

        std::string name;
        Ref<Sprite> icon;
    };

    class Settings : public virtual Object {
    public:
        static void Describe(Type<Settings>& type);

        Ref<Sprite> GetSpriteForReward(const std::string& name) const;

        Array<RewardIconSetting> iconPerRewardSetting;
    };

    void SetRewardModel(const Ref<IPachinkoRewardModel>& model);
    // Rewrites the label from the model's present multiplier, and does nothing before a model is
    // set.
    void Refresh();
    // Stops the wait and forgets the ball's presence, but keeps the model.
    void Clear();
    void PlayPrizeFX();
    void PlayBombFX();

    void OnContactEnter(const Contact2D& contact) override;
    void OnContactStay(const Contact2D& contact) override;
    void OnContactExit(const Contact2D& contact) override;

private:
    void OnUpdate() override;

    Inject<IRewardsEventsEmitter> _eventsEmitter;
    Inject<IRewardsDataService> _dataService;
    Ref<Label> multLabel;
    Ref<ParticleSystem> prizeFx;
    Ref<ParticleSystem> bombFx;

    Ref<IPachinkoRewardModel> _model;
    // Weak, so the slot does not keep the ball alive; it is checked before use.
    Weak<IRewardTriggerElement> _rewardTrigger;
    std::optional<float> _triggerTimer; ///< Seconds, while it runs.
    bool _isTargetInside = false;
};

} // namespace game
