#pragma once

#include "game/park/ui/construction/UnderConstructionListeners.h"

namespace game {

class GalvoraUISystem;
class GeneratorControllerBase;
class IConstructionTimeSystem;
class MarketSystem;
class SceneObjectPool;
class UnderConstructionPopupWidget;
class UnderConstructionPopupWidgetUIModel;

/// Shows a popup over a ride for as long as a timed construction runs on it.
class IGeneratorConstructionTimeSubController : public virtual Object {
public:
    virtual void Tick(float deltaTime) = 0;
    virtual void Refresh() = 0;
    virtual void Reset() = 0;
    /// For when the template that the popup hangs in is about to go.
    virtual void ReleasePopupToPool() = 0;
};

/// Borrows the popup from the pool, and answers its buttons.
class GeneratorConstructionTimeSubController : public IGeneratorConstructionTimeSubController,
                                               public IUnderConstructionWidgetEventsListener,
                                               public IUnderConstructionPopupWidgetEventsListener {
public:
    static constexpr const char* UNDER_CONSTRUCTION_POPUP_WIDGET_POOL_ID = "UnderConstructionPopupWidget";

    static void Describe(Type<GeneratorConstructionTimeSubController>& type);

    explicit GeneratorConstructionTimeSubController(GeneratorControllerBase& generator);

    void Tick(float deltaTime) override;
    void Refresh() override;
    void Reset() override { DetachWidget(); }
    void ReleasePopupToPool() override { DetachWidget(); }

    void OnCompleteRideEvolutionButtonClicked(const std::string& rideId) override;
    void OnCompleteRideEvolutionFreeButtonClicked(const std::string& rideId) override;

private:
    bool FollowConstruction();
    bool EnsureWidgetAttached();
    void AttachWidget(Node& anchor);
    void DetachWidget();
    void RefreshVisibility();
    bool ShouldHideWorldConstructionWidget() const;
    void ShowPopup();
    void HidePopupWidget();
    void TryReleasePopupWidget();

    Inject<Container> _container;
    Inject<IConstructionTimeSystem> _constructionTimeSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<SceneObjectPool> _gameplayPool;

    Weak<GeneratorControllerBase> _generator;
    Ref<UnderConstructionPopupWidget> _popup;
    Ref<UnderConstructionPopupWidgetUIModel> _popupModel;
};

/// For the buildings that are never under construction.
class EmptyGeneratorConstructionTimeSubController : public IGeneratorConstructionTimeSubController {
public:
    void Tick(float deltaTime) override {}
    void Refresh() override {}
    void Reset() override {}
    void ReleasePopupToPool() override {}
};

/// Gives a building the kind that it should have.
class IGeneratorConstructionTimeFactory : public virtual Object {
public:
    virtual Ref<IGeneratorConstructionTimeSubController> Create(GeneratorControllerBase& generator) = 0;
};

class GeneratorConstructionTimeFactory : public IGeneratorConstructionTimeFactory {
public:
    static void Describe(Type<GeneratorConstructionTimeFactory>& type);

    Ref<IGeneratorConstructionTimeSubController> Create(GeneratorControllerBase& generator) override;

private:
    Inject<Container> _container;
};

} // namespace game
