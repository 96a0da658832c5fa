#pragma once

#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Label;
} // namespace engine

namespace game {

/// The label over a node of the globe. It faces the camera, and fades, shrinks and hides as its node turns away.
class WorldGlobeEvolutionMultiplierWidget : public Component {
public:
    enum class AXIS { X, Y };

    static void Describe(Type<WorldGlobeEvolutionMultiplierWidget>& type);

    void ShowMultiplier(double multiplier);
    void SetLookAtTransform(const Ref<Node>& target) { _lookAtTransform = target; }
    void Tick(float deltaTime);

    /// Into -180 to 180 degrees.
    static float NormalizeRotation(float degrees);
    static float GetValueFromVector3(Vec3 vector, AXIS axis) { return axis == AXIS::X ? vector.x : vector.y; }
    /// The highest value below one angle, the lowest above the other, and from 1 down to 0 between them.
    float GetValueFromAxisRotation(AXIS axis, Vec3 minAngles, Vec3 maxAngles, float minValue, float maxValue) const;

private:
    void FaceTarget();
    float AngleAbout(AXIS axis) const;
    bool IsVisibleAbout(AXIS axis) const;
    float Dwindled(bool changes, Vec3 minAngles, Vec3 maxAngles, float minValue, float maxValue) const;

    Ref<Label> _multiplierLabel;
    Ref<Node> _toRotate;
    bool _applyLookAtCorrection = false;
    Vec3 _lookAtCorrection{};

    bool _visibleInRotations = false;
    List<Vec2> _visibleAxisRotation; ///< The least and the greatest angle, for each axis.

    bool _changeAlpha = false;
    Ref<CanvasGroup> _canvasGroup;
    Vec3 _minAngleToApplyAlpha{};
    Vec3 _maxAngleToApplyAlpha{};
    float _minAlpha = 0;
    float _maxAlpha = 1;

    bool _changeScale = false;
    Ref<Node> _toScale;
    Vec3 _minAngleToScale{};
    Vec3 _maxAngleToScale{};
    float _minScale = 0;
    float _maxScale = 1;

    Weak<Node> _lookAtTransform;
};

} // namespace game
