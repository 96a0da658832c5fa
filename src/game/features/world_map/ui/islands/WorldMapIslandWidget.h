/*
 * Declares a tile that shows one of three faces: locked, unlocked but not yet reached, or reached.
 * The first two add nothing to the shared base, while the reached one extends the refresh and both
 * ways of selecting. Callers select through SetAsSelected and SetAsUnselected, which end in one
 * private method that drives the faces.
 */
#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Button;
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class ParallaxEffect;

/// Hears the taps on the islands' tiles.
class IWorldMapIslandWidgetEventsListener : public virtual Object {
public:
    // Comes from a face's button, which is off while the tile is selected.
    virtual void OnIslandButtonClicked(const std::string& islandId) = 0;
};

/// One face of a tile. Selected, it is larger and takes no taps.
class WorldMapIslandBaseState : public StateWidget<IWorldMapIslandWidgetUIModel> {
public:
    static void Describe(Type<WorldMapIslandBaseState>& type);

    void SetListener(const Ref<IWorldMapIslandWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

    // Returns the animation so that an override or the tile can join more tweens to it.
    virtual Sequence SetSelected(bool isSelected, float duration);
    // Must end in the same look as SetSelected, since the tile calls it on all faces when the
    // animation is over.
    virtual void SetSelectedInstantly(bool isSelected);

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<Image> _dioramaImage;
    Ref<Image> _nameBackground;
    Ref<Label> _nameLabel;
    Ref<Button> _button;
    Ref<Node> _visual;
    // Against the unselected scale of 1, so 1.1 draws a selected face a tenth larger.
    float _selectedScale = 1.1f;
    Ease _selectScaleEase = Ease::OutBack;
    // Held weakly, so a face doesn't keep its listener alive.
    Weak<IWorldMapIslandWidgetEventsListener> _listener;
};

// Binds a face to the one eState value it stands for.
template <IWorldMapIslandWidgetUIModel::eState state>
using WorldMapIslandState = StateFor<WorldMapIslandBaseState, state>;

class WorldMapIslandLockedState : public WorldMapIslandState<IWorldMapIslandWidgetUIModel::eState::LOCKED> {};
class WorldMapIslandInaugurableState : public WorldMapIslandState<IWorldMapIslandWidgetUIModel::eState::INAUGURABLE> {};

/// A reached island: whether the player stands on it, and how complete it is.
class WorldMapIslandUnlockedState : public WorldMapIslandState<IWorldMapIslandWidgetUIModel::eState::UNLOCKED> {
public:
    static void Describe(Type<WorldMapIslandUnlockedState>& type);

    void Refresh() override;
    Sequence SetSelected(bool isSelected, float duration) override;
    void SetSelectedInstantly(bool isSelected) override;

private:
    // Serves both the animated and the instant path, so they end on the same colour.
    Color ProgressBackgroundColor(bool isSelected) const;

    Ref<Node> _youAreHereTab;
    Ref<Slider> _progressSlider;
    Ref<Node> _progress;
    Ref<Node> _progressCompleted;
    Ref<Node> _progressUncompleted;
    Ref<Node> _reward;
    Ref<Image> _progressBackground;
    Ref<ParallaxEffect> _fillPatternUncompleted;
    Ref<ParallaxEffect> _fillPatternCompleted;
    Color _progressBackgroundSelectedColor;
    Color _progressBackgroundUnselectedColor;
};

/// An island's tile in the map's strip.
class WorldMapIslandWidget
    : public WidgetWithStates<IWorldMapIslandWidgetUIModel, IWorldMapIslandWidgetEventsListener> {
public:
    static void Describe(Type<WorldMapIslandWidget>& type);

    void SetAsSelected(bool instantly) { SetSelected(true, instantly); }
    void SetAsUnselected(bool instantly) { SetSelected(false, instantly); }

protected:
    void SetListenerInternal(const Ref<IWorldMapIslandWidgetEventsListener>& listener) override;
    void RefreshInternal() override;

private:
    void SetSelected(bool isSelected, bool instantly);
    // May be null, which SetSelected takes as the cue to skip the animation.
    Ref<WorldMapIslandBaseState> CurrentBaseState() const { return CurrentState().As<WorldMapIslandBaseState>(); }
    List<Ref<WorldMapIslandBaseState>> States() const;

    Ref<Image> _background;
    Color _selectedColor;
    Color _unselectedColor;
    float _selectAnimDuration = 0.2f;
    Ease _selectEase = Ease::OutBack;
    // Kept so that the next selection can stop it before starting its own.
    Sequence _selectSequence;
};

} // namespace game
