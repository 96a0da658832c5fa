/*
 * Collects a cabin's seats, seat markers and build effect by node name, and switches the markers
 * as seats are taken or freed. A marker belongs to a seat only through its index, so the order of
 * the lists matters.
 */
#include "game/park/generators/employees/EmployeeCabin.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/park/generators/views/TemplateSearch.h"

namespace game {

namespace {

// Keeps a repeated RefreshReferences from listing a node twice, since it adds to what the lists
// already hold.
void AddOnce(List<Ref<Node>>& nodes, const Ref<Node>& node) {
    if (!nodes.Contains(node)) {
        nodes.Add(node);
    }
}

} // namespace

DESCRIBE(EmployeeCabin) {
    OPTIONAL_FIELDS(seats, activeObjects, unactiveObjects, buildParticle, lvl0Cabin);
}

void EmployeeCabin::RefreshReferences() {
    seats = WithoutMissing(seats);
    activeObjects = WithoutMissing(activeObjects);
    unactiveObjects = WithoutMissing(unactiveObjects);
    for (const Ref<Node>& part : DescendantsOf(GetNode())) {
        if (part->Name().starts_with("Seat") || NameContains(*part, "ConsumerPoint_")) {
            AddOnce(seats, part);
        } else if (part->Name().starts_with("Taken")) {
            AddOnce(activeObjects, part);
        } else if (part->Name().starts_with("Free")) {
            AddOnce(unactiveObjects, part);
        } else if (NameContains(*part, "FX_Building_Cabine")) {
            FillIfMissing(buildParticle, part->GetComponent<ParticleSystem>());
        }
    }
}

void EmployeeCabin::PlayBuildParticle() {
    if (buildParticle) {
        buildParticle->Play();
    }
}

void EmployeeCabin::OnEnable() {
    SetActiveIfPresent(lvl0Cabin, false);
}

void EmployeeCabin::ShowSeat(int seatIndex, bool isTaken) {
    // The two lists may differ in length, so each is checked by itself: with 4 taken markers and 2
    // free ones, seat 3 switches only the taken one.
    if (activeObjects.HasIndex(seatIndex)) {
        SetActiveIfPresent(activeObjects[seatIndex], isTaken);
    }
    if (unactiveObjects.HasIndex(seatIndex)) {
        SetActiveIfPresent(unactiveObjects[seatIndex], !isTaken);
    }
}

void EmployeeCabin::ShowAllSeats(bool isTaken) {
    // The longer list sets the count, so no marker is left out.
    for (int seat = 0; seat < std::max(activeObjects.Count(), unactiveObjects.Count()); ++seat) {
        ShowSeat(seat, isTaken);
    }
}

} // namespace game
