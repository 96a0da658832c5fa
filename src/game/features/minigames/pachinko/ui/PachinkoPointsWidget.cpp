/*
 * Writes the model's points into a label and, on a separate call, plays a particle burst with an
 * optional sound.
 */
#include "game/features/minigames/pachinko/ui/PachinkoPointsWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"

namespace game {

DESCRIBE(PachinkoPointsWidget) {
    INJECT(_audioSystem);
    FIELDS(pointsLabel, pointsUpdatedParticle, soundName);
}

void PachinkoPointsWidget::PlayParticles() {
    pointsUpdatedParticle->Play();
    // An empty `soundName` leaves the burst silent.
    if (!soundName.empty()) {
        _audioSystem->Play(soundName);
    }
}

void PachinkoPointsWidget::Show() {
    GetNode().SetActive(true);
}

void PachinkoPointsWidget::Hide() {
    GetNode().SetActive(false);
}

void PachinkoPointsWidget::RefreshInternal() {
    // The points are fetched at each redraw, so the text changes only when a refresh is asked for.
    pointsLabel->SetText(Format("{0}", _model->Points()));
}

} // namespace game
