#pragma once

#include "game/park/generators/bonuses/GeneratorBonusModel.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"

namespace game {

class GeneratorModelToken;
class IGeneratorBonusesServiceFactory;
class IGeneratorTokenEventListener;

/// Marks what a token slot can hold.
class IGeneratorControllerToken : public virtual Object {};

/// A collected ride in a token slot. It runs in a loop, and grants its bonuses while it is active.
class GeneratorControllerToken : public GeneratorControllerCommon,
                                 public IGeneratorControllerToken,
                                 public IGeneratorBonusesProvider {
public:
    static void Describe(Type<GeneratorControllerToken>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override;
    bool BuildOrLevelUp(bool changeVisuals) override;

    /// It has been put into a slot.
    void ActivateGenerator();
    /// It is about to leave its slot.
    void DeactivateGenerator();

    Ref<game::GeneratorModelToken> GeneratorModelToken() const;
    /// The seconds from one run to the next.
    float AnimationDuration() const;

    std::string Id() const override { return GetId(); }
    bool IsActive() const override;
    int Level() const override;

protected:
    const GeneratorStaticModelCommonWithBonuses& BonusesRecord() const override;

private:
    void PlayAnimation();
    List<Ref<IPeopleController>> EmptyCabins();

    Inject<IGeneratorTokenEventListener> _listener;
    Inject<IGeneratorBonusesServiceFactory> _generatorBonusesServiceFactory;

    float _animationTimer = 0;
    int _activatedLevel = 0;
};

} // namespace game
