/*
 * Shows a row of full and empty stars and can highlight the next one to be earned. The highlight
 * sets a flag on the star, and its next refresh uses that flag up to play the "New" animation and
 * a sound.
 */
#include "game/features/managers/ui/list/GeneratorManagerStarWidget.h"

#include "engine/animation/Animator.h"
#include "engine/audio/AudioPlayer.h"

namespace game {

DESCRIBE(GeneratorManagerStarWidget) {
    FIELDS(_fullImage, _emptyImage, _audioSource);
    OPTIONAL_FIELDS(_animator);
}

void GeneratorManagerStarWidget::ShowHighlighted() {
    isHighlighted = true;
    if (_animator) {
        _animator->Play("Highlighted");
    }
}

void GeneratorManagerStarWidget::RefreshInternal() {
    _fullImage->SetActive(_model);
    _emptyImage->SetActive(!_model);
    if (!_animator) {
        return;
    }
    _animator->Play(isHighlighted ? "New" : "Idle");
    // Clearing the flag here makes the sound play once per highlight.
    if (std::exchange(isHighlighted, false)) {
        _audioSource->Play();
    }
}

REGISTER(GeneratorManagerStarWidgetsPool);

void GeneratorManagerStarWidgetsPool::SetAmount(int amount, int maxAmount) {
    DespawnWidgets();
    for (int star = 0; star < maxAmount; ++star) {
        // An amount of 2 out of 5 gives two full stars, then three empty ones.
        SpawnWidget(star < amount);
    }
    RefreshWidgets();
}

void GeneratorManagerStarWidgetsPool::ShowNextStarHighlight() {
    // The first empty star is the next to be earned; if all are full, nothing happens.
    if (const auto next = Widgets().FindOrDefault([](const auto& star) { return !star->Model(); })) {
        next->ShowHighlighted();
    }
}

} // namespace game
