/*
 * Activates the world pointer's node for each show and deactivates it when a hide is done. It
 * keeps no sequence of its own: a new show replaces the pointer's sequence, and with it a waiting
 * hide that would have switched the node off.
 */
#include "game/features/tutorials/pointers/WorldPointerService.h"

#include "engine/render/Camera.h"
#include "game/features/tutorials/pointers/WorldPointer.h"

namespace game {

WorldPointerService::WorldPointerService(const Ref<WorldPointer>& pointer) : _pointer(pointer) {
    if (_pointer) {
        _pointer->GetNode().SetActive(false);
    }
}

void WorldPointerService::ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished) {
    if (_pointer) {
        _pointer->GetNode().SetActive(true);
        _pointer->Show(worldPoint, onFinished);
    }
}

void WorldPointerService::ShowWorldPointer(Node& worldObject, Vec3 offset, const Action<>& onFinished) {
    if (_pointer) {
        _pointer->GetNode().SetActive(true);
        _pointer->Follow(worldObject, offset, onFinished);
    }
}

void WorldPointerService::HideWorldPointer(bool instant, const Action<>& onFinished) {
    if (!_pointer) {
        return;
    }
    // Holds its own copy of the callback, since after a hide that is not instant it runs only when
    // the hand has left.
    const auto finish = [this, onFinished] {
        _pointer->GetNode().SetActive(false);
        onFinished();
    };
    if (instant) {
        finish();
    } else {
        _pointer->Hide({this, finish});
    }
}

} // namespace game
