// Which scene template, texts and sprites show a generator.

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorModelBase.h"

namespace game {

namespace {

// Caps the stage that VisualStage derives from the employees: 12 employees still show stage 9.
constexpr int LastParkingStage = 9;

/// A table that holds nothing but a 0 leaves every index as it is.
int MapIndex(const List<int>& table, int index) {
    // With the table {0}, index 4 stays 4. With {0, 0, 1}, index 2 becomes 1, so several stages
    // can share one look.
    const bool isIdentity = table.Count() == 1 && table.First() == 0;
    return isIdentity ? index : ArrayUtils::SafeGet(table, index);
}

} // namespace

int GeneratorModelBase::VisualStage() const {
    if (IsAttractionRide() || IsEntrance()) {
        // Stage 0 is kept for the unbuilt state, so tier index 0 of a built ride shows as stage 1.
        return IsBuilt() ? _tierIndex + 1 : 0;
    }
    if (IsToilet()) {
        // Worked out from the level on each call instead of from _tierIndex, and without asking
        // whether it is built.
        return FindTierIndexForLevel(Level()) + 1;
    }
    return std::min(TotalEmployees(), LastParkingStage);
}

int GeneratorModelBase::CurrentIndexTemplate() const {
    return MapIndex(staticModel->visual_level_change, VisualStage());
}

int GeneratorModelBase::FindQueueIndexForLevel(int level) const {
    const List<int>& stages = staticModel->queue_visual_level; // These count the queue levels from 1.
    // Scans down from the last stage, so the list has to ascend. With {1, 5, 10}, level 3 counts
    // as 4 and gives index 0, while level 4 counts as 5 and gives index 1.
    int index = stages.Count() - 1;
    while (index > 0 && level + 1 < stages[index]) {
        --index;
    }
    // An empty list leaves the index at -1, which becomes 0 here.
    return std::max(index, 0);
}

int GeneratorModelBase::GetUIVisualIndex(int tier) const {
    return MapIndex(staticModel->ui_visual_level_change, tier);
}

std::string GeneratorModelBase::NameKey() const {
    // The override id wins over the template id. The tier texts and icon names build on this key
    // too, so an override changes them all together.
    return ToUpper(OverrideId().empty() ? TemplateId() : OverrideId());
}

std::string GeneratorModelBase::DescriptionKey() const {
    return NameKey() + "_DESCRIPTION";
}

std::string GeneratorModelBase::MissingPreviousAttractionKey() const {
    return NameKey() + "_MISSING_PREVIOUS_SHOP";
}

std::string GeneratorModelBase::MissingPreviousEvolutionKey() const {
    return "EVOL_WATERPARK_MISSING_PREVIOUS_EVOLUTION";
}

std::string GeneratorModelBase::TierNameKey() const {
    return fmt::format("{0}_NAME_{1}", NameKey(), GetUIVisualIndex(_tierIndex));
}

std::string GeneratorModelBase::TierDescriptionKey() const {
    return fmt::format("{0}_DESCRIPTION_{1}", NameKey(), GetUIVisualIndex(_tierIndex));
}

std::string GeneratorModelBase::IconName() const {
    return "icon_" + ToLower(NameKey());
}

std::string GeneratorModelBase::GetIconNameForTier(int tier) const {
    return fmt::format("{0}_{1}", ToLower(NameKey()), GetUIVisualIndex(tier));
}

} // namespace game
