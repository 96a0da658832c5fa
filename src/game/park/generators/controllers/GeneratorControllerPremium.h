#pragma once

#include "game/park/generators/bonuses/GeneratorBonusModel.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace game {

class GalvoraInAppStaticModel;
class GeneratorModelPremium;
class IGeneratorBonusesServiceFactory;
class MarketGameStaticModel;
class UIGeneratorPremiumModel;

/// A ride from a store pack. It takes no visitors: it runs in a loop, and grants its bonuses once it stands.
class GeneratorControllerPremium : public GeneratorControllerBase, public IGeneratorBonusesProvider {
public:
    static void Describe(Type<GeneratorControllerPremium>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override;
    void Reset() override;
    bool BuildOrLevelUp(bool changeVisuals) override;
    bool RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals = {}) override;

    /// Applies its bonuses and starts it running.
    void Activate();

    Ref<GeneratorModelPremium> Model() const;
    const Ref<UIGeneratorPremiumModel>& UIModel() const { return _uiModel; }
    Ref<GalvoraInAppStaticModel> GetAssociatedInApp() const;
    /// The seconds from one run to the next.
    float AnimationDuration() const;

    std::string Id() const override { return GetId(); }
    bool IsActive() const override { return true; }
    int Level() const override;

protected:
    void OnBoostStarted() override;
    const GeneratorStaticModelCommonWithBonuses& BonusesRecord() const override;

private:
    void PlayAnimation();
    void BeforeRefreshVisuals();

    Inject<MarketGameStaticModel> _marketGameStaticModel;
    Inject<IGeneratorBonusesServiceFactory> _generatorBonusesServiceFactory;

    Ref<UIGeneratorPremiumModel> _uiModel;
    float _animationTimer = 0;
};

} // namespace game
