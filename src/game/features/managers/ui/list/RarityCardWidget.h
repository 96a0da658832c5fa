/*
 * Declares the card for choosing a rarity, the model behind it and the pool that holds such cards.
 * The model is a thin view of the rarity's settings. The card remembers its selection in three
 * states, so that repeated calls cost nothing and a fresh or reset card accepts whatever comes
 * first.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

class IRarityCardUIModel : public virtual Object {
public:
    virtual eGeneratorManagerRarity Rarity() const = 0;
    virtual std::string RarityName() const = 0;
    virtual Color Color1() const = 0;
    virtual Color Color2() const = 0;
};

class RarityCardUIModel : public IRarityCardUIModel {
public:
    // Shares the settings instead of copying their values, so each getter returns what they hold
    // at that moment.
    explicit RarityCardUIModel(Ref<GeneratorManagerRaritySettings> settings) : _settings(std::move(settings)) {}

    eGeneratorManagerRarity Rarity() const override { return _settings->Rarity; }
    std::string RarityName() const override { return _settings->Name(); }
    Color Color1() const override { return _settings->Color1; }
    Color Color2() const override { return _settings->Color2; }

private:
    Ref<GeneratorManagerRaritySettings> _settings;
};

class IRarityCardWidgetEventsListener : public virtual Object {
public:
    virtual void OnRarityCardButtonClicked(eGeneratorManagerRarity rarity) = 0;
};

enum class eRarityCardState { UNSELECTED, SELECTED };
// Gives the enumerators their names as text, so this list must change together with the enum.
ENUM_NAMES(eRarityCardState, UNSELECTED, SELECTED);

class RarityCardStateAnimationData : public StateAnimationData<eRarityCardState> {
public:
    static void Describe(Type<RarityCardStateAnimationData>& type);

    // Names of the animator states played for a change that is not instant.
    std::string selectAnimatorState;
    std::string unselectAnimatorSate;
};

/// A rarity to choose. It cannot be pressed while it is the chosen one.
class RarityCardWidget : public BaseWidgetOf<IRarityCardUIModel, IRarityCardWidgetEventsListener> {
public:
    static void Describe(Type<RarityCardWidget>& type);

    void SetAsSelected(bool instantly) { SetIsSelected(true, instantly); }
    void SetAsUnselected(bool instantly) { SetIsSelected(false, instantly); }
    // Forgets the state without touching the animation or the button; the next selection call
    // applies both, whichever way it goes.
    void ResetSelected() { _isSelected.reset(); }
    // Empty until the first selection call, and again after a reset, so test for a value before
    // reading it.
    std::optional<bool> IsSelected() const { return _isSelected; }

protected:
    // A disposed card may serve again, and a remembered state could make it skip the first
    // selection of its new use.
    void DisposeInternal() override { ResetSelected(); }
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void SetIsSelected(bool isSelected, bool instantly);

    Ref<GalvoraButton> _button;
    Ref<Label> _rarityNameLabel;
    Ref<RarityCardStateAnimationData> _stateAnimationData;
    Ref<Image> background;
    Ref<Image> backgroundRarity;
    Ref<Image> backgroundUnknown;
    std::optional<bool> _isSelected;
};

class RarityCardWidgetsPool : public WidgetPool<RarityCardWidget, IRarityCardUIModel, IRarityCardWidgetEventsListener> {
public:
    Ref<RarityCardWidget> Find(eGeneratorManagerRarity rarity) const;
};

} // namespace game
