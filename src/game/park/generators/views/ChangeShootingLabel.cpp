#include "game/park/generators/views/ChangeShootingLabel.h"

#include "engine/render/text/Lettering.h"

namespace game {

namespace {

constexpr int LowestScore = 10;
constexpr int HighestScore = 98;

} // namespace

DESCRIBE(ChangeShootingLabel) {
    FIELDS(minTime, maxTime);
}

void ChangeShootingLabel::OnEnable() {
    StartRoutine(ChangeLabelValue());
}

Routine ChangeShootingLabel::ChangeLabelValue() {
    const Ref<Lettering> label = GetComponent<Lettering>();
    while (label) {
        label->SetText(std::to_string(Random::Range(LowestScore, HighestScore + 1)));
        co_await Seconds(Random::Range(minTime, maxTime));
    }
}

} // namespace game
