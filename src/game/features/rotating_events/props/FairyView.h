#pragma once

#include "game/Game.h"

namespace game {

class Fairy;
class MarketSystem;

/// A fairy that wanders from one of the island's fairy spots to another.
class FairyView : public Component {
public:
    static void Describe(Type<FairyView>& type);

    /// Leaves it hidden.
    void Initialize();
    void Hide();
    void Dispose();

    void SpawnAt(Vec3 point);
    void SpawnAtRandomSpot();

    /// It goes on from there by itself. With no other spot to go to, it stays where it is.
    void GoToRandomSpot();

    Node& VisualObject() const { return *_visualFairy; }
    Vec3 VisualWorldPosition() const { return _visualFairy->Position(); }

private:
    Ref<Node> ChooseSpot();
    void OnPathFinished(Fairy& fairy) { GoToRandomSpot(); }

    Inject<MarketSystem> _marketSystem;
    Ref<Fairy> _fairy;
    Ref<Node> _visualFairy;
    Weak<Node> _lastSpotVisited;
};

} // namespace game
