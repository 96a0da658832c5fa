#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class ICurrencyRewardAnimationsPool;

/// Hands out the flights of rewards, and takes each back when it has finished.
class ICurrencyRewardsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Empty when there is no such template. The global listener makes the counters climb as the icons land.
    virtual Ref<ICurrencyRewardAnimation> CreateAnimation(const std::string& currencyType,
                                                          const std::string& animationType, bool addGlobalListener) = 0;

    // These reach every flight of that currency and kind.
    virtual void PauseAnimation(const std::string& currencyType, const std::string& animationType) = 0;
    virtual void ResumeAnimation(const std::string& currencyType, const std::string& animationType) = 0;
};

/// Listens to every flight before anyone else, and passes on to the global listener those that asked for it.
class CurrencyRewardsService : public ICurrencyRewardsService, public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<CurrencyRewardsService>& type);

    void Initialize() override {}
    void Dispose() override;
    Ref<ICurrencyRewardAnimation> CreateAnimation(const std::string& currencyType, const std::string& animationType,
                                                  bool addGlobalListener) override;
    void PauseAnimation(const std::string& currencyType, const std::string& animationType) override;
    void ResumeAnimation(const std::string& currencyType, const std::string& animationType) override;

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

private:
    List<Ref<ICurrencyRewardAnimation>> FindSpawned(const std::string& currencyType,
                                                    const std::string& animationType) const;
    bool IsGlobal(ICurrencyRewardAnimation& animation) const;
    void Recycle(Ref<ICurrencyRewardAnimation> animation);

    Inject<ICurrencyRewardAnimationsPool> _pool;
    Inject<ICurrencyRewardAnimationEventsListener> _globalListener;
    List<Ref<ICurrencyRewardAnimation>> _spawned;
    List<Ref<ICurrencyRewardAnimation>> _global; ///< Those of them that the global listener hears.
};

} // namespace game
