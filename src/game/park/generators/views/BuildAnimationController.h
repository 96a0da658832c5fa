#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class ParticleSystem;
class StateMachine;
} // namespace engine

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class GeneratorControllerBase;
class GeneratorModelBase;
class MarketSystem;
class TutorialSystem;

/// Celebrates the first build of a ride, with fireworks and a banner. The graph beside it holds the sequence. A ride
/// whose banner was hidden gets both once more when the park is quiet, and only offers wait for that.
class BuildAnimationController : public Component {
public:
    static void Describe(Type<BuildAnimationController>& type);

    void Initialize();
    /// A zone without a building cancels the celebration, and `onFinished` is then not called.
    void Play(const std::string& zoneId, const std::string& nameKey, const Action<>& onFinished);
    void Stop();
    bool IsAnimating() const { return _isAnimating; }
    bool IsAnyUnseen() const { return !_unseen.IsEmpty(); }

    // For the graph's actions.
    void ShowWidget(float duration, const Action<>& onFinished = {});
    void HideWidget(float duration, const Action<>& onFinished = {});
    void Finish();

private:
    struct Opening {
        Weak<GeneratorModelBase> ride;
        std::string nameKey;
    };

    void OnUpdate() override;
    bool IsCovered() const;
    bool IsParkQuiet() const;
    void KeepIfUnseen();
    void ShowAgain(const Opening& opening);
    void Begin(const GeneratorControllerBase& ride, const std::string& nameKey);
    void PrepareActions();
    void SetGraphVariable(const std::string& name, const Ref<Node>& node);

    Ref<ParticleSystem> _fireworksParticles;
    Ref<CanvasGroup> _widget;
    Ref<Label> _nameLabel;
    Ref<Image> _icon;

    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<TutorialSystem> _tutorialSystem;

    Ref<StateMachine> _stateMachine;
    Sequence _slide;
    float _slideHeight = 0; ///< How far above its place the hidden banner stands.
    Action<> _onFinished;
    bool _isAnimating = false;
    bool _isWidgetVisible = false;

    Opening _opening;          ///< What is being celebrated.
    float _secondsInSight = 0; ///< For how long its banner could be seen.
    List<Opening> _unseen;     ///< Rides that are to be shown again.
    float _secondsOfQuiet = 0;
};

} // namespace game
