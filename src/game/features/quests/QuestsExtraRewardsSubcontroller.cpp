/*
 * Runs a timed track on which progress unlocks spins, from its start through claims to its
 * restart. The milestones and spins come from the static table, while the end time, progress and
 * claimed flags belong to the run and are what is saved. A claim is asynchronous: ClaimReward
 * hides the popup, waits and launches the spin, and a callback then marks it or shows an error.
 * Meanwhile _isClaiming bars a second claim and keeps Tick from replacing the run. Saved data
 * should be loaded before Initialize, which starts a run only if there is none.
 */
#include "game/features/quests/QuestsExtraRewardsSubcontroller.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/quests/QuestsExtraRewardsStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/hud/MainMenu.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

// Used both for a new run and for a loaded one, so that saved flags meet the same track's
// milestones.
constexpr const char* TrackId = "default";

} // namespace

DESCRIBE(QuestsExtraRewardsDataPersistentModel) {
    FIELDS(duration, progress, gachasClaimed);
}

// Duration changes meaning here: the table holds a length and the model an end. A length of 600
// started at 1000 gives 1600.
QuestsExtraRewardsModel::QuestsExtraRewardsModel(const QuestsExtraRewardsStaticModel& staticModel, int now)
    : Milestones(staticModel.milestones), Gachas(staticModel.gachas), Duration(now + staticModel.duration) {
    // One flag for each milestone, which lets CanClaimReward check an index against the milestones
    // alone.
    GachasClaimed.Resize(Milestones.Count());
}

QuestsExtraRewardsModel::QuestsExtraRewardsModel(const QuestsExtraRewardsStaticModel& staticModel,
                                                 const QuestsExtraRewardsDataPersistentModel& saved)
    : Milestones(staticModel.milestones),
      Gachas(staticModel.gachas),
      GachasClaimed(saved.gachasClaimed),
      Progress(saved.progress),
      Duration(saved.duration) {
    // The table may have gained or lost milestones since the save, so the flags are fitted to the
    // present count.
    GachasClaimed.Resize(Milestones.Count());
}

DESCRIBE(QuestsExtraRewardsSubcontroller) {
    INJECT(_waitingService, _staticModel, _uiSystem, _spinsAdapter, _serverTime, _rewardsUIService, _saveSystem);
}

void QuestsExtraRewardsSubcontroller::Initialize() {
    if (!_hasModel) {
        ResetData();
    }
}

void QuestsExtraRewardsSubcontroller::Tick(float deltaTime) {
    // A claim on its way belongs to this track, and must not be marked on the next. So does a reward that the player
    // has reached and not claimed yet.
    const bool isOver = RemainingTime() < 1 && !CanClaimAnyReward();
    if (!_isClaiming && (isOver || AreAllGachasClaimed())) {
        ResetData();
    }
}

void QuestsExtraRewardsSubcontroller::ResetData() {
    const Ref<QuestsExtraRewardsStaticModel> track = _staticModel->GetQuestsExtraRewardsStaticModel(TrackId);
    // Without a table record the model is empty and its end time is 0.
    model = track ? QuestsExtraRewardsModel(*track, _serverTime->GetServerTimestamp()) : QuestsExtraRewardsModel();
    _hasModel = true;
}

int QuestsExtraRewardsSubcontroller::RemainingTime() const {
    return model.Duration - _serverTime->GetServerTimestamp();
}

float QuestsExtraRewardsSubcontroller::NormalizedProgress() const {
    // Measured against the last milestone and not capped: with milestones 3, 6 and 10, a progress
    // of 5 gives 0.5 and 12 gives 1.2.
    return Milestones().IsEmpty() ? 0 : static_cast<float>(Progress()) / Milestones().Last();
}

float QuestsExtraRewardsSubcontroller::NextMilestoneNormalizedProgress() const {
    const int next = GetNextMilestoneToClaimIndex();
    if (next == NoMilestone) {
        return Milestones().IsEmpty() ? 0 : 1;
    }
    // The stretch starts at the milestone before the first unclaimed one. With milestones 3, 6 and
    // 10 and the first claimed, a progress of 5 gives (5 - 3) / (6 - 3), about 0.67, and 8 gives
    // about 1.67.
    const int from = next > 0 ? Milestones()[next - 1] : 0;
    return static_cast<float>(Progress() - from) / (Milestones()[next] - from);
}

bool QuestsExtraRewardsSubcontroller::CanClaimReward(int index) const {
    // The index check must come first, since the flags and milestones are read with it.
    return Milestones().HasIndex(index) && !GachaClaimed()[index] && Progress() >= Milestones()[index];
}

int QuestsExtraRewardsSubcontroller::GetFirstIndexClaimable() const {
    for (int index = 0; index < Milestones().Count(); ++index) {
        if (CanClaimReward(index)) {
            return index;
        }
    }
    return NoMilestone;
}

void QuestsExtraRewardsSubcontroller::ClaimReward(int index) {
    if (_isClaiming || !CanClaimReward(index)) {
        return;
    }
    const std::string spinId = Gachas()[index];
    // The callbacks run after this method has returned, so the spin id and index are captured by
    // value.
    const auto launch = [this, spinId, index](const Waiting& waiting) {
        const auto onLaunched = [this, index](const List<Ref<GachaPrizesModel>>& prizes) {
            OnSpinLaunched(index, prizes);
        };
        _spinsAdapter->LaunchSpin(spinId, waiting.Then<const List<Ref<GachaPrizesModel>>&>({this, onLaunched}),
                                  waiting.Then<int>({this, &QuestsExtraRewardsSubcontroller::OnSpinFailed}));
    };
    const auto wait = [this, launch] {
        _waitingService->While({this, launch}, {this, &QuestsExtraRewardsSubcontroller::OnSpinFailed});
    };
    // Set before the popup starts to hide, so that another call during the animation or the wait
    // returns at once. Both outcomes have to clear it, or no further claim could be made and Tick
    // would never restart the track.
    _isClaiming = true;
    NewSequence().Append(_uiSystem->Popups->HideCurrentPopup()).AppendCallback({this, wait});
}

void QuestsExtraRewardsSubcontroller::OnSpinLaunched(int index, const List<Ref<GachaPrizesModel>>& prizes) {
    _isClaiming = false;
    model.SetGachaAsClaimed(index);
    // Saved after the flag is set and before the prizes are shown, so that closing the game on the
    // rewards screen does not lose the claim.
    _saveSystem->Save();

    _rewardsUIService->ShowRewards(prizes, {&_uiSystem->GetMainMenu(), &MainMenu::RefreshQuestsBoard},
                                   eRewardsMenuType::BASIC);
}

void QuestsExtraRewardsSubcontroller::OnSpinFailed() {
    // The reward stays unmarked, so it can be claimed again, and Tick keeps the track even if its
    // time has run out.
    _isClaiming = false;
    _uiSystem->Popups->ShowErrorPopup();
}

// Milestones and spins are left out, as LoadPersistentData takes them from the table again.
Ref<QuestsExtraRewardsDataPersistentModel> QuestsExtraRewardsSubcontroller::GeneratePersistentData() const {
    const Ref<QuestsExtraRewardsDataPersistentModel> record = New<QuestsExtraRewardsDataPersistentModel>();
    record->duration = model.Duration;
    record->progress = model.Progress;
    record->gachasClaimed = model.GachasClaimed;
    return record;
}

void QuestsExtraRewardsSubcontroller::LoadPersistentData(const Ref<QuestsExtraRewardsDataPersistentModel>& record) {
    if (!record) {
        // Without a record _hasModel stays as it was, which leaves it to Initialize to start a
        // first run.
        return;
    }
    const Ref<QuestsExtraRewardsStaticModel> track = _staticModel->GetQuestsExtraRewardsStaticModel(TrackId);
    model = track ? QuestsExtraRewardsModel(*track, *record) : QuestsExtraRewardsModel();
    _hasModel = true;
}

} // namespace game
