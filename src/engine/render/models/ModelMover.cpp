/*
 * Moves the nodes of a model by the motions in its blueprint. FindMovingParts pairs nodes with
 * motions, and OnUpdate advances the clocks and poses each pair, unless Steer has taken over the
 * running clock and the throttle.
 */
#include "engine/render/models/ModelMover.h"

#include "engine/core/Time.h"
#include "engine/render/models/ModelLibrary.h"

namespace engine {
namespace {

constexpr float SecondsToFullPace = 1.2f;

} // namespace

DESCRIBE(ModelMover) {}

void ModelMover::Steer(double runSeconds, float throttle) {
    _isSteered = true;
    _runSeconds = runSeconds;
    _throttle = throttle;
}

void ModelMover::OnCreate() {
    FindMovingParts();
    // A model that is already running starts at full pace instead of working up to it.
    _throttle = _model && _model->IsRunning() ? 1 : 0;
}

void ModelMover::FindMovingParts() {
    _model = GetComponent<Model>();
    _movingParts.clear();
    if (_model && !_model->ModelName().empty()) {
        int partIndex = 0;
        AddMovingParts(ModelLibrary::Get(_model->ModelName()), partIndex);
    }
}

void ModelMover::AddMovingParts(const models::Blueprint& parent, int& partIndex) {
    for (const models::Blueprint& part : parent.parts) {
        // Counts still parts too, because `_parts` lists every part in this same depth-first
        // order.
        const Weak<Node>& node = _model->_parts[partIndex++];
        if (part.motion.IsAny()) {
            _movingParts.push_back({&part, node});
        }
        AddMovingParts(part, partIndex);
    }
}

void ModelMover::OnUpdate() {
    if (!_model) {
        return;
    }
    float seconds = Time::DeltaTime();
    if (!_isSteered) {
        // From a standstill to full pace takes 1.2 seconds, and so does running down.
        _throttle = MoveTowards(_throttle, _model->IsRunning() ? 1 : 0, seconds / SecondsToFullPace);
        _runSeconds += seconds * _throttle * _model->Speed();
    }
    _idleSeconds += seconds;
    for (const MovingPart& part : _movingParts) {
        if (part.node) {
            Move(*part.blueprint, *part.node);
        }
    }
}

void ModelMover::Move(const models::Blueprint& part, Node& node) const {
    models::Pose pose = part.motion.isAlways ? part.PoseAt(_idleSeconds, 1) : part.PoseAt(_runSeconds, _throttle);
    if (part.motion.staysLevel) {
        // Cancels the parent's turn and puts the model's in its place. The parent has been moved
        // before, so its rotation is current.
        pose.rotation = glm::inverse(node.Parent()->Rotation()) * GetNode().Rotation() * pose.rotation;
    }
    node.SetLocalPosition(pose.position);
    node.SetLocalRotation(pose.rotation);
    // Other parts keep whatever scale their node was given.
    if (part.motion.pulse != Vec3(0)) {
        node.SetLocalScale(pose.scale);
    }
}

} // namespace engine
