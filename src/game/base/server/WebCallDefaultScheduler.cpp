/*
 * Keeps a list of waiting calls for each priority.
 */
#include "game/base/server/WebCallDefaultScheduler.h"

namespace game {

void WebCallDefaultScheduler::AddRequest(Ref<CallBase> call) {
    queue.GetOrAdd(call->priority).Add(call);
}

Ref<CallBase> WebCallDefaultScheduler::GetNextCallToProcess() {
    // A priority missing from priorityOrder would never be served, yet would keep IsEmpty false.
    for (const ePriority priority : priorityOrder) {
        if (List<Ref<CallBase>>* calls = queue.Find(priority); calls && !calls->IsEmpty()) {
            return calls->TakeAt(0);
        }
    }
    return nullptr;
}

void WebCallDefaultScheduler::Clear() {
    queue.Clear();
}

bool WebCallDefaultScheduler::IsEmpty() const {
    // Emptied lists stay in the map, so the map's own size would not tell.
    return std::all_of(queue.begin(), queue.end(), [](const auto& calls) { return calls.value.IsEmpty(); });
}

} // namespace game
