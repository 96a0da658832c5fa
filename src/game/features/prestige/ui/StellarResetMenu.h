#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class CanvasGroup;
class Label;
class ParticleSystem;
} // namespace engine

namespace game {

class BackgroundParallax;

/// The stars as they were before the reset.
class IStellarResetMenuModel : public virtual Object {
public:
    virtual double BonusPercentagePerStar() const = 0;
    virtual int CurrentStars() const = 0;
    virtual int StarsToAdd() const = 0;
};

/// Takes the figures as they are when it is asked.
class IStellarResetMenuService : public virtual Object {
public:
    virtual Ref<IStellarResetMenuModel> GetMenuModel() const = 0;
};

class IStellarResetMenuEventsListener : public virtual Object {
public:
    virtual void OnSequenceFinished() = 0;
};

/// Covers the older prestige's reset, counts the new stars in, and hides by itself. It is not on the stack of menus,
/// which the park's restart empties.
class StellarResetMenu : public MarketMenu, public IStellarResetMenuEventsListener {
public:
    static void Describe(Type<StellarResetMenu>& type);

    void SetData(const Ref<IStellarResetMenuModel>& model);
    void Refresh() override;
    std::string UILayer() const override { return "TopUI"; }
    bool HideCameraOnShow() const override { return false; }
    void OnAndroidBackButtonClicked() override {}
    void OnSequenceFinished() override {}

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void PostShow() override;

private:
    void StartSequence();
    void ShowCount(int starsLeftToAdd);
    void PlayParticles();

    Inject<IStellarResetMenuService> _menuService;
    Ref<BackgroundParallax> _parallax;
    Ref<Label> _currentStarsLabel;
    Ref<Label> _bonusPercentageLabel;
    Ref<Label> _bonusStarsLabel;
    Ref<CanvasGroup> _bonusStarsFadeGroup;
    List<Ref<ParticleSystem>> _particles;

    // In seconds.
    float _sequenceStartDelay = 0.5f;
    float _starsNumbersDuration = 0.75f;
    float _bonusStarsTabFadeDelay = 0.2f;
    float _bonusStarsTabFadeDuration = 0.2f;
    float _sequenceEndDelay = 1;

    Ref<IStellarResetMenuModel> _model;
    Sequence _sequence;
};

} // namespace game
