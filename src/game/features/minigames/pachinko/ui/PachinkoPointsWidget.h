/*
 * Declares the points counter, which reads its number through a model interface and so knows
 * nothing of where points are kept. Redrawing and the effect are separate calls, so a refresh can
 * go without the burst.
 */
#pragma once

#include "game/features/minigames/pachinko/ui/PachinkoUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class ParticleSystem;
}

namespace game {

class AudioSystem;

/// The counter of the level's points.
class PachinkoPointsWidget : public BaseWidgetOf<IPachinkoPointsWidgetModel> {
public:
    static void Describe(Type<PachinkoPointsWidget>& type);

    void PlayParticles();
    void Show();
    void Hide();

protected:
    void RefreshInternal() override;

private:
    Inject<AudioSystem> _audioSystem;
    Ref<Label> pointsLabel;
    Ref<ParticleSystem> pointsUpdatedParticle;
    std::string soundName;
};

} // namespace game
