#pragma once

#include "game/Game.h"

namespace game {

class SelectSystem;
class UIVisibilityAnimationBase;

/// A sign over a ride that tells of its vault, and is animated only when it really comes or goes.
class GeneratorVaultSign : public Component {
public:
    static void Describe(Type<GeneratorVaultSign>& type);

    void Initialize();
    void Show();
    void Hide();
    void Dispose() { _isVisible.reset(); }

protected:
    bool IsVisible() const { return _isVisible == true; }

private:
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    std::optional<bool> _isVisible;
};

/// The alert over a full vault, which the player taps to empty it.
class GeneratorVaultReadyView : public GeneratorVaultSign {
public:
    static void Describe(Type<GeneratorVaultReadyView>& type);

    void Initialize(const std::string& generatorId);
    /// Hides it instead while a menu is open, since the park then takes no taps.
    void Show();
    const std::string& GeneratorId() const { return _generatorId; }

private:
    void OnLateUpdate() override;

    Inject<SelectSystem> _selectSystem;
    std::string _generatorId;
};

/// Says that the manager does not yet empty the vault.
class GeneratorVaultAutoInactiveView : public GeneratorVaultSign {};

} // namespace game
