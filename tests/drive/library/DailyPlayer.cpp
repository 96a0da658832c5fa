#include "drive/library/DailyPlayer.h"

#include "drive/library/ParkProbe.h"
#include "drive/library/Pastimes.h"
#include "engine/core/Time.h"
#include "game/base/data/user/UserController.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace drive {

using namespace game;

namespace {

constexpr double Hour = 3600;
constexpr double DiarySeconds = 1;

/// From the start of one visit to that of the next: morning, noon, afternoon, evening.
constexpr std::array HoursToNextVisit{4.5, 4.5, 4.5, 10.5};
constexpr double DuckSeconds = 45;
constexpr int DaysOfNovelty = 7;

MarketSystem& Market() {
    return *ParkProbe::Service<MarketSystem>();
}

int PurchasesOf(const Bot& bot) {
    int purchases = 0;
    for (const Stage& stage : bot.Stages()) {
        purchases += stage.purchases;
    }
    return purchases;
}

} // namespace

const Day& DailyPlayer::LiveADay() {
    Day& day = _days.Add({});
    for (const double hours : HoursToNextVisit) {
        const int purchasesBefore = PurchasesOf(_bot);
        Visit();
        day.purchases.Add(PurchasesOf(_bot) - purchasesBefore);
        _driver.Away(hours * Hour - SecondsIntoVisit());
    }
    return day;
}

bool DailyPlayer::HasFinished(const std::string& track) const {
    return _days.Any([&](const Day& day) { return day.tracksFinished.Contains(track); });
}

List<Errand> DailyPlayer::Errands() {
    const auto isKeen = [this] {
        const bool isNovel = _days.Count() <= DaysOfNovelty || !HasFinished("carnival");
        return isNovel && Market().HasReachedIsland("water") && !Carnival::IsFreeTrackFinished();
    };
    const auto mayTravel = [this] {
        return SecondsIntoVisit() > VisitSeconds / 2 && Market().CurrentIslandModel()->id == _islandOfArrival;
    };
    const auto isTimeForDucks = [this] {
        return !_hasPlayedDucksThisVisit && !HasFinished("ducks") && Ducks::CanBePlayed() &&
               SecondsIntoVisit() > VisitSeconds - 2 * DuckSeconds && SecondsIntoVisit() < VisitSeconds - DuckSeconds;
    };
    const auto playDucks = [this](BotHands& hands) {
        _hasPlayedDucksThisVisit = true;
        return Ducks::Play(hands, DuckSeconds);
    };

    List<Errand> errands = Carnival::Errands(isKeen, mayTravel);
    errands.AddRange(DailyErrands());
    errands.Add({"ducks", isTimeForDucks, playDucks});
    return errands;
}

void DailyPlayer::Visit() {
    _visitStart = Time::UnixNow();
    _hasPlayedDucksThisVisit = false;
    _islandOfArrival.clear();
    while (SecondsIntoVisit() < VisitSeconds) {
        _bot.Play(DiarySeconds);
        if (ParkProbe::IsPlayable()) {
            KeepDiary();
        }
    }
}

void DailyPlayer::KeepDiary() {
    Day& day = _days.Last();
    const IslandModel& island = *Market().CurrentIslandModel();
    if (_islandOfArrival.empty()) {
        _islandOfArrival = island.id;
    }

    day.gems = ParkProbe::Service<UserController>()->GetResourceAmount("gems");
    const int change = day.gems - std::exchange(_lastGems, day.gems).value_or(day.gems);
    (change > 0 ? day.gemsEarned : day.gemsSpent) += std::abs(change);

    if (!Market().IsCurrentIslandEventIsland()) {
        day.stage = fmt::format("{} {}", island.id, island.evolution);
        NoteGain(day.stage);
        for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
            NoteGain(ride->id);
        }
    }
    for (const auto& manager : ParkProbe::Service<IGeneratorManagersSystem>()->Managers()) {
        if (manager->Model()->IsUnlocked()) {
            NoteGain(manager->Model()->StaticModel()->Id());
        }
    }
    for (const std::string& prize : Carnival::PrizesClaimed()) {
        NoteGain(prize);
    }

    day.carnivalPoints = std::max(day.carnivalPoints, Carnival::Points());
    day.duckPoints = std::max(day.duckPoints, Ducks::Points());
    NoteTrack("carnival", Carnival::IsFreeTrackFinished());
    NoteTrack("ducks", Ducks::IsTrackFinished());
    if (const auto pass = ParkProbe::Service<ISeasonPassEventSystem>()->GetCurrentSeasonPass()) {
        day.passPoints = pass->Model()->SeasonPassPoints;
        NoteTrack("pass", pass->Model()->HasCompletedAllSteps() && !pass->HasAnyUnclaimedRewards());
    }
}

void DailyPlayer::NoteGain(const std::string& gain) {
    if (!_everGained.Contains(gain)) {
        _everGained.Add(gain);
        _days.Last().gains.Add(gain);
    }
}

void DailyPlayer::NoteTrack(const std::string& track, bool isFinished) {
    if (isFinished && !HasFinished(track)) {
        _days.Last().tracksFinished.Add(track);
    }
}

double DailyPlayer::SecondsIntoVisit() const {
    return Time::UnixNow() - _visitStart;
}

} // namespace drive
