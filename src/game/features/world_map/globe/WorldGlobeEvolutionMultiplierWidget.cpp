/*
 * Turns a node's multiplier label towards a target, and derives its visibility, alpha and scale
 * from the label's own local angles about X and Y. Each tick turns the label first, because the
 * later steps read the rotation that this leaves behind. The described fields decide which of the
 * effects apply.
 */
#include "game/features/world_map/globe/WorldGlobeEvolutionMultiplierWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/ui/utils/NumberUtils.h"

#include <glm/gtc/quaternion.hpp>

namespace game {

namespace {

constexpr float FullTurnDegrees = 360;
constexpr float HalfTurnDegrees = 180;

} // namespace

DESCRIBE(WorldGlobeEvolutionMultiplierWidget) {
    FIELDS(_multiplierLabel, _toRotate, _applyLookAtCorrection, _lookAtCorrection, _visibleInRotations,
           _visibleAxisRotation, _changeAlpha, _canvasGroup, _minAngleToApplyAlpha, _maxAngleToApplyAlpha, _minAlpha,
           _maxAlpha, _changeScale, _toScale, _minAngleToScale, _maxAngleToScale, _minScale, _maxScale);
}

void WorldGlobeEvolutionMultiplierWidget::ShowMultiplier(double multiplier) {
    _multiplierLabel->SetText(NumberUtils::ToReadableValue(multiplier));
}

void WorldGlobeEvolutionMultiplierWidget::Tick(float deltaTime) {
    FaceTarget();
    if (_visibleInRotations) {
        // One axis out of its range is enough to hide the label. The view calls Tick itself, so
        // the angles are still checked while the label is hidden and it can come back.
        _toRotate->SetActive(IsVisibleAbout(AXIS::X) && IsVisibleAbout(AXIS::Y));
    }
    _canvasGroup->SetAlpha(Dwindled(_changeAlpha, _minAngleToApplyAlpha, _maxAngleToApplyAlpha, _minAlpha, _maxAlpha));
    _toScale->SetLocalScale(Vec3(Dwindled(_changeScale, _minAngleToScale, _maxAngleToScale, _minScale, _maxScale)));
}

float WorldGlobeEvolutionMultiplierWidget::NormalizeRotation(float degrees) {
    // Corrects by a single turn: 350 becomes -10 and -190 becomes 170, but 730 would only become
    // 370.
    if (degrees > HalfTurnDegrees) {
        return degrees - FullTurnDegrees;
    }
    return degrees < -HalfTurnDegrees ? degrees + FullTurnDegrees : degrees;
}

float WorldGlobeEvolutionMultiplierWidget::GetValueFromAxisRotation(AXIS axis, Vec3 minAngles, Vec3 maxAngles,
                                                                    float minValue, float maxValue) const {
    // Dropping the sign makes a turn to either side count the same.
    const float angle = std::abs(AngleAbout(axis));
    const float low = GetValueFromVector3(minAngles, axis);
    const float high = GetValueFromVector3(maxAngles, axis);
    if (angle < low) {
        return maxValue;
    }
    // With low 20 and high 60, an angle of 30 gives 0.75 and one of 50 gives 0.25. This stretch
    // ignores minValue and maxValue, and Dwindled clamps it to them afterwards.
    return angle > high ? minValue : 1 - InverseLerp(low, high, angle);
}

void WorldGlobeEvolutionMultiplierWidget::FaceTarget() {
    // The target is held weakly, so the label keeps its last rotation when none was set or it is
    // gone.
    if (!_lookAtTransform) {
        return;
    }
    _toRotate->LookAt(_lookAtTransform->Position());
    if (_applyLookAtCorrection) {
        // LookAt sets the rotation afresh each tick, so the correction does not pile up from one
        // tick to the next.
        _toRotate->SetLocalRotation(_toRotate->LocalRotation() * FromEuler(_lookAtCorrection));
    }
}

float WorldGlobeEvolutionMultiplierWidget::AngleAbout(AXIS axis) const {
    return NormalizeRotation(GetValueFromVector3(_toRotate->LocalEulerAngles(), axis));
}

bool WorldGlobeEvolutionMultiplierWidget::IsVisibleAbout(AXIS axis) const {
    // The axis serves as the list index, so the range for X has to come first and the one for Y
    // second.
    const Vec2 range = ArrayUtils::SafeGet(_visibleAxisRotation, static_cast<int>(axis));
    return AngleAbout(axis) >= range.x && AngleAbout(axis) <= range.y;
}

float WorldGlobeEvolutionMultiplierWidget::Dwindled(bool changes, Vec3 minAngles, Vec3 maxAngles, float minValue,
                                                    float maxValue) const {
    // The axis that is turned further away decides, as the smaller value wins. With the effect
    // off, the 1 goes straight to the clamp.
    float value = 1;
    if (changes) {
        for (const AXIS axis : {AXIS::X, AXIS::Y}) {
            value = std::min(value, GetValueFromAxisRotation(axis, minAngles, maxAngles, minValue, maxValue));
        }
    }
    return Clamp(value, minValue, maxValue);
}

} // namespace game
