#pragma once

#include "engine/render/models/Blueprint.h"
#include "engine/render/models/Model.h"

namespace engine {

/// Spins, swings and drives the parts of the `Model` beside it. A model that has moving parts adds it.
class ModelMover : public Component {
public:
    static void Describe(Type<ModelMover>& type);

    /// Takes the motion over from the model's `running`: the parts stand as after so many seconds of it, and their
    /// waves have the strength `throttle`. Those that always move go on by themselves.
    void Steer(double runSeconds, float throttle);

    /// For the model, whose parts are new.
    void FindMovingParts();

protected:
    void OnCreate() override;

private:
    struct MovingPart {
        const models::Blueprint* blueprint;
        Weak<Node> node;
    };

    void OnUpdate() override;
    void AddMovingParts(const models::Blueprint& parent, int& partIndex);
    void Move(const models::Blueprint& part, Node& node) const;

    Weak<Model> _model;
    std::vector<MovingPart> _movingParts; ///< Parents come before their children.
    float _throttle = 0;                  ///< From 0 at a standstill to 1 at full pace.
    double _runSeconds = 0;               ///< Passes with the throttle.
    double _idleSeconds = 0;              ///< Always passes.
    bool _isSteered = false;
};

} // namespace engine
