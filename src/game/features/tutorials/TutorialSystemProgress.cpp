// The tutorials' progress, on the device, on the server and in the analytics.

#include "engine/core/Text.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/ProgressDynamicModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ProgressCalls.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/GlobalConstants.h"
#include "platform/device/Preferences.h"
#include "platform/kits/AnalyticsKit.h"

namespace game {

namespace {

constexpr const char* Category = "Tutorial";

/// The analytics number a step so: 2003 is the third of the second tutorial.
constexpr int StepNumbersPerTutorial = 1000;

// These two may stay open without holding back the tutorials numbered after them.
bool CanBeIgnored(ETutorial id) {
    return id == ETutorial::GetFirstNoAdsItem || id == ETutorial::GeneratorPremiumVikingRide;
}

bool IsLastStep(const Tutorial& tutorial, int step) {
    return step == tutorial.Steps;
}

// Keeps memory and device in step. The key is the name of the enum entry, so renaming an entry
// loses the progress stored under it.
void StoreStep(Tutorial& tutorial, int step) {
    tutorial.LastCompletedStep = step;
    platform::Preferences::SetInt(tutorial.ProgressId(), step);
}

// These two change only the memory.

void CompleteLocal(Tutorial& tutorial) {
    // Brings a step beyond the end back to it: with 5 stored and only 3 steps now, it becomes 3.
    tutorial.LastCompletedStep = tutorial.Steps;
}

void UncompleteLocal(Tutorial& tutorial) {
    // The device keeps its number. With 3 of 5 stored, memory holds 2 and step 3 plays again,
    // while the next launch starts from 3 once more, so the loss does not add up.
    --tutorial.LastCompletedStep;
}

} // namespace

void TutorialSystem::LoadFromDisk() {
    for (const Ref<Tutorial>& tutorial : _settings.Tutorials) {
        LoadFromDisk(tutorial->Id);
    }
}

void TutorialSystem::LoadFromDisk(ETutorial id) {
    if (const Ref<Tutorial> tutorial = FindTutorial(id)) {
        // Overwrites the memory, and so also undoes the step that `SyncWithServer` took off.
        tutorial->LastCompletedStep = platform::Preferences::GetInt(tutorial->ProgressId());
    }
}

/// The server's word goes before the device's, and an unfinished tutorial plays its last step again.
void TutorialSystem::SyncWithServer() {
    for (const Ref<Tutorial>& tutorial : _settings.Tutorials) {
        // Zero means that the server knows nothing, and the device's step stays. Otherwise the
        // server wins even when it is behind: server 2 and device 4 of 5 store 2, and memory then
        // goes down to 1.
        if (const int step = FindProgress(tutorial->Id); step >= 1) {
            StoreStep(*tutorial, step);
        }
        if (tutorial->IsCompleted()) {
            CompleteLocal(*tutorial);
        } else {
            UncompleteLocal(*tutorial);
        }
    }
}

void TutorialSystem::CompleteFinishedTutorials() {
    for (const Ref<Tutorial>& tutorial : _settings.Tutorials) {
        if (!tutorial->IsCompleted() && ShouldBeCompleted(tutorial->Id)) {
            // Goes through `Complete`, so the skipped steps are stored and reported as if they had
            // been played.
            Complete(tutorial->Id);
        }
    }
}

bool TutorialSystem::ShouldBeCompleted(ETutorial id) const {
    const Ref<TutorialController> controller = Controller()->FindController(id);
    // A tutorial without a graph in the scene counts as outgrown. Taking a graph out therefore
    // completes its tutorial for players at the next load of the park.
    return !controller || controller->ShouldBeCompleted();
}

Ref<Tutorial> TutorialSystem::FindTutorial(ETutorial id) const {
    // Null if the list has no such id; of two records with the same id the first counts.
    return _settings.Tutorials.FindOrDefault([id](const Ref<Tutorial>& each) { return each->Id == id; });
}

bool TutorialSystem::IsCompleted(ETutorial id) const {
    const Ref<Tutorial> tutorial = FindTutorial(id);
    return tutorial && tutorial->IsCompleted();
}

bool TutorialSystem::IsStepCompleted(ETutorial id, int step) const {
    const Ref<Tutorial> tutorial = FindTutorial(id);
    return tutorial && tutorial->LastCompletedStep >= step;
}

bool TutorialSystem::ArePreviousTutorialsCompleted(ETutorial id) const {
    // Goes by the enum's numbers, not by the order in the settings: id 4 asks for 1, 2 and 3. A
    // number without a record is never completed and so blocks those after it, unless
    // `CanBeIgnored` names it.
    for (int number = 1; number < static_cast<int>(id); ++number) {
        if (const auto previous = static_cast<ETutorial>(number); !CanBeIgnored(previous) && !IsCompleted(previous)) {
            return false;
        }
    }
    return true;
}

int TutorialSystem::FindCheckpoint(ETutorial id) const {
    const Ref<Tutorial> tutorial = FindTutorial(id);
    return tutorial ? tutorial->LastCompletedStep : 0;
}

int TutorialSystem::FindProgress(const std::string& progressId) const {
    const Ref<ProgressDynamicModel> progress = _gameDynamicModel->GetProgressByTemplateId(progressId);
    // Zero stands for no record, which is why the sync takes only 1 and more.
    return progress ? progress->currentLevel : 0;
}

int TutorialSystem::GetIslandLastTimeVisitedOnLoad(const std::string& islandId) const {
    // Reads the save as it was loaded, so a visit since then does not show. No save or an unknown
    // island gives 0.
    const Ref<MarketSaveModel> save = _saveSystem->LastLoadedSaveModel;
    const Ref<IslandSaveModel> island = save ? save->islands.GetOr(islandId) : nullptr;
    return island ? island->lastTimeVisited : 0;
}

void TutorialSystem::CompleteStep(ETutorial id, int step) {
    const Ref<Tutorial> tutorial = FindTutorial(id);
    // Repeating a step does nothing, and progress never goes back here. A jump from 2 to 5 is
    // allowed, but stores and reports only 5.
    if (!tutorial || tutorial->LastCompletedStep >= step) {
        return;
    }
    StoreStep(*tutorial, step);
    // The last step raises the finish event in place of the step event; `ReportStep` below runs
    // for both.
    if (tutorial->IsCompleted()) {
        CompleteLocal(*tutorial);
        ReportFinish(*tutorial);
    } else {
        _biGameEventUseCases->EnqueueUniqueObjectiveEvent(GlobalConstants::TUTORIAL_STEP_EVENT_NAME,
                                                          {static_cast<double>(id), static_cast<double>(step)},
                                                          {EnumName(id)});
    }
    if (IsLastStep(*tutorial, step)) {
        SendProgress(*tutorial);
    }
    ReportStep(*tutorial, step);
}

void TutorialSystem::Complete(ETutorial id) {
    const Ref<Tutorial> tutorial = FindTutorial(id);
    if (!tutorial) {
        Debug::Log("#Tutorial# No tutorial with id " + EnumName(id) + " is defined. Ignoring 'Complete' operation.");
        return;
    }
    // Goes one step at a time so that each missing one is reported: from 1 of 3 it completes 2,
    // then 3, and the last also tells the server.
    while (!tutorial->IsCompleted()) {
        CompleteStep(id, tutorial->LastCompletedStep + 1);
    }
}

void TutorialSystem::ReportFinish(const Tutorial& tutorial) {
    const std::string name = tutorial.ProgressId();
    _biGameEventUseCases->EnqueueUniqueObjectiveEvent(GlobalConstants::TUTORIAL_EVENT_NAME,
                                                      {static_cast<double>(tutorial.Id)}, {name});
    const DesignEvent finish("Finish", {}, {Category, name});
    _analytics->SendEvent(finish);
    // For a tutorial named `Basic` this logs "DESIGN:Tutorial:Basic:Finish".
    platform::AnalyticsKit::LogEvent(fmt::format("DESIGN:{}:{}", Join(finish.Categories, ":"), finish.Name));
}

void TutorialSystem::ReportStep(const Tutorial& tutorial, int step) {
    const std::string name = tutorial.ProgressId();
    // Stays unique only below 1000 steps: step 1000 of tutorial 1 would share its number with step
    // 0 of tutorial 2.
    const int number = static_cast<int>(tutorial.Id) * StepNumbersPerTutorial + step;
    _analytics->SendEvent(DesignEvent(std::to_string(number), {}, {Category}));
    _analytics->SendEvent(DesignEvent(fmt::format("{:02}", step), {}, {Category, name, "Steps"}));
    // "Start" is sent when the first step is completed, not when the tutorial opens.
    if (step == 1) {
        _analytics->SendEvent(DesignEvent("Start", {}, {Category, name}));
    }
}

/// If it fails, the device still knows.
void TutorialSystem::SendProgress(const Tutorial& tutorial) {
    const Ref<CallProgressSet> call = _callFactory->Create<CallProgressSet>();
    call->SetChapter(tutorial.ProgressId());
    // `SyncWithServer` reads this number back and compares it with `Steps`. If a finished tutorial
    // of 3 steps later gets a fourth, the stored 3 no longer completes it.
    call->SetCurrentLevel(tutorial.Steps);
    call->Call();
}

} // namespace game
