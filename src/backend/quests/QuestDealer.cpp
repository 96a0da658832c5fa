/*
 * Keeps the open quests of a group in the player's data: a list of ids per group, a record per
 * quest, and in the notes how often each template has been dealt. A free slot is filled by
 * FillSlots, which has ChooseNextTemplate try the candidates against MustWait, and then Deal,
 * which writes the record and adds its id to the list. Closing a quest only marks its record, and
 * ForgetClosedQuests drops it later. The list is read afresh from the player's data at each step,
 * so what one method changes the next one sees.
 */
#include "backend/quests/QuestDealer.h"

#include "engine/core/JsonMapper.h"

namespace backend {

namespace {

constexpr int DaySeconds = 86400;

/// Older records count the days since 1970.
int MidnightOf(const Json& day) {
    // A value below 86400 is taken for a number of days: 20000 becomes 1728000000, while
    // 1728000000 stays as it is. 0 stays 0, which AdvanceCalendar reads as no day noted yet.
    return IntOf(day) < DaySeconds ? IntOf(day) * DaySeconds : IntOf(day);
}

// Which manager is meant does not matter here, so MustWait can treat quests for two different
// managers as asking for the same.
bool AsksForManager(const Json& quest) {
    return quest["goal_parameter"].Items().Any([](const Json& statistic) {
        return TextOf(statistic).starts_with("MANAGER_") && TextOf(statistic).ends_with("_REACH_LEVEL");
    });
}

bool AsksForCarPark(const Json& quest) {
    return quest["goal_parameter"].Items().Any(
        [](const Json& statistic) { return TextOf(statistic).starts_with("REACHPARKING_LEVEL"); });
}

/// Ride levels are counted from when they are asked for, but a stage has only so many of them left.
bool DependsOnPark(const Json& quest) {
    return quest["goal_context"].Items().Contains(Json("GLOBAL")) ||
           quest["goal_parameter"].Items().Contains(Json("LEVEL_UP_ANY_SHOP"));
}

} // namespace

void QuestDealer::RefreshAllGroups(Request& request) {
    for (const auto& [groupId, group] : request.tables["questGroups"].Members()) {
        if (!FlagOf(group["active_on_register"])) {
            continue;
        }
        QuestDealer dealer(request, groupId);
        // OpenQuests returns a list of its own, so Replace may rewrite the stored one while this
        // loop runs.
        for (const std::string& questId : dealer.OpenQuests()) {
            // A quest whose template has left the table can no longer be looked up, so another
            // takes its slot.
            if (!request.tables["quests"].Has(dealer.TemplateOf(questId))) {
                dealer.Replace(questId);
            }
        }
        dealer.FillSlots();
    }
}

void QuestDealer::ForgetClosedQuests(Player& player) {
    // The loop walks a copy, because the removal below changes the object that the members come
    // from.
    for (const auto& [questId, quest] : List(player.DynamicData()["quests"].Members())) {
        if (!FlagOf(quest["is_claimed"])) {
            continue;
        }
        player.EditWhole("quests").Remove(questId);
        if (quest.Has("timerId")) {
            player.EditWhole("timers").Remove(TextOf(quest["timerId"]));
        }
    }
}

void QuestDealer::AdvanceCalendars(Request& request) {
    for (const auto& [groupId, group] : request.tables["questGroups"].Members()) {
        if (QuestDealer dealer(request, groupId); dealer.IsCalendar()) {
            dealer.AdvanceCalendar();
        }
    }
}

QuestDealer::QuestDealer(Request& request, std::string groupId)
    : _request(request),
      _player(request.GetPlayer()),
      _groupId(std::move(groupId)),
      _group(request.tables.Row("questGroups", _groupId)) {}

bool QuestDealer::IsCompleted(const std::string& questId) const {
    return FlagOf(_player.DynamicData()["quests"][questId]["is_completed"]);
}

bool QuestDealer::IsOpen(const std::string& questId) const {
    return OpenQuests().Contains(questId);
}

std::string QuestDealer::TemplateOf(const std::string& questId) const {
    return TextOf(_player.DynamicData()["quests"][questId]["template_id"]);
}

void QuestDealer::Replace(const std::string& questId, const std::string& wantedTemplate) {
    // Read before anything is dealt, because ChooseNextTemplate goes by it for every slot that
    // this call fills.
    _hasJustExpanded = RowOf(TemplateOf(questId))["navigationType"] == "EVOLUTION";
    // The quest leaves the list first. Otherwise it would still take up a slot in FillSlots, and
    // MustWait would hold back others on its account.
    SetOpenQuests(OpenQuests().Where([&](const std::string& id) { return id != questId; }));
    _player.EditRecord("quests", questId).Set("is_claimed", true);
    _player.EditRecord("quests", questId).Set("is_completed", false);
    if (!wantedTemplate.empty()) {
        Require(_group["quests"].Items().Contains(Json(wantedTemplate)), Code::BadParameters,
                "that quest cannot be dealt");
        // Takes the freed slot, so that FillSlots adds only what is still missing after it.
        Deal(wantedTemplate);
    }
    FillSlots();
}

List<std::string> QuestDealer::OpenQuests() const {
    return FromJson<List<std::string>>(_player.DynamicData()["questGroups"][_groupId]["quests"]);
}

void QuestDealer::SetOpenQuests(const List<std::string>& questIds) {
    _player.EditRecord("questGroups", _groupId) =
        Json::MakeObject({{"id", _groupId}, {"template_id", _groupId}, {"quests", ToJson(questIds)}});
}

bool QuestDealer::IsTemplateOpen(const std::string& templateId) const {
    return OpenQuests().Any([&](const std::string& questId) { return TemplateOf(questId) == templateId; });
}

std::string QuestDealer::ChooseNextTemplate() {
    // The times that each template has been dealt go by its id, so that a chain can be edited under its players.
    const Json& timesDealt = _player.Notes("questsDealt");
    List<std::string> templates = FromJson<List<std::string>>(_group["quests"]);
    // A rotation leaves out just the templates that are open now, any other group all that were
    // ever dealt.
    templates.RemoveAll([&](const std::string& id) { return IsRotation() ? IsTemplateOpen(id) : timesDealt.Has(id); });
    // Puts the least dealt first, which keeps a rotation even: with A dealt 3 times and B twice, B
    // is next. In a chain the templates left have no count, so their keys are all equal.
    templates.SortBy([&](const std::string& id) { return IntOf(timesDealt[id]); });
    if (templates.IsEmpty()) {
        return "";
    }
    if (IsRotation()) {
        return templates.First();
    }
    if (_hasJustExpanded) { // That starts the car park over, and the rides earn little without its visitors.
        // The key is false for a car park quest, and false sorts before true.
        templates.SortBy([&](const std::string& id) { return !AsksForCarPark(RowOf(id)); });
    }
    // When every candidate must wait, the first is dealt all the same, so a slot is not left empty
    // while templates remain.
    const std::string timely = templates.FindOrDefault([&](const std::string& id) { return !MustWait(id, templates); });
    return timely.empty() ? templates.First() : timely;
}

const Json& QuestDealer::RowOf(const std::string& templateId) const {
    return _request.tables["quests"][templateId];
}

/// A chain's quest waits while another asks for the same thing, and one about a ride until that has been built. What
/// only a bigger park allows waits for the expansion, and meanwhile there are visitors to be counted. Managers are
/// asked for one at a time: who puts off hiring them would soon have a board of nothing else.
bool QuestDealer::MustWait(const std::string& templateId, const List<std::string>& undealt) const {
    const Json& quest = RowOf(templateId);
    const auto buildsItsRide = [&](const std::string& id) {
        const Json& other = RowOf(id);
        // The quest itself is among the undealt, and must not wait for itself.
        return id != templateId && other["navigationType"] == "BUILD" && other["navigationId"] == quest["navigationId"];
    };
    // The quest that builds the ride may be still undealt, as here, or already open, which the
    // check below finds.
    if (undealt.Any(buildsItsRide)) {
        return true;
    }
    return OpenQuests().Any([&](const std::string& questId) {
        const Json& open = RowOf(TemplateOf(questId));
        const bool asksTheSame =
            open["goal_parameter"] == quest["goal_parameter"] || (AsksForManager(open) && AsksForManager(quest));
        const bool expandsPark = open["navigationType"] == "EVOLUTION";
        return asksTheSame || (expandsPark && DependsOnPark(quest)) || buildsItsRide(TemplateOf(questId));
    });
}

void QuestDealer::Deal(const std::string& templateId) {
    const int times = IntOf(_player.Notes("questsDealt")[templateId]) + 1;
    _player.Notes("questsDealt").Set(templateId, times);

    // The game finds a calendar's day by its template, so a new week's record must replace the old one.
    const std::string id = IsCalendar() ? templateId : fmt::format("{}-{}", templateId, times);
    Json quest = Json::MakeObject({{"id", id},
                                   {"template_id", templateId},
                                   {"start_time", _request.now},
                                   {"progress", Json::MakeArray({0})},
                                   {"visual_progress", Json::MakeArray({""})},
                                   {"is_completed", false},
                                   {"is_claimed", false}});
    if (IsRotation()) {
        const int end = CappedSum(_request.now, IntOf(_group["manager_parameter"]));
        _player.EditRecord("timers", id) =
            Json::MakeObject({{"id", id}, {"startTimestamp", _request.now}, {"endTimestamp", end}});
        // Lets ForgetClosedQuests remove the timer together with the quest.
        quest.Set("timerId", id);
    }
    _player.EditRecord("quests", id) = quest;

    List<std::string> open = OpenQuests();
    // From here on the quest takes up a slot, which is what brings the loop in FillSlots to its
    // end.
    open.Add(id);
    SetOpenQuests(open);
}

void QuestDealer::AdvanceCalendar() {
    // The board is empty at the very start and again once the last quest has been replaced. All
    // are then dealt at once, whatever `active_quests` says.
    if (OpenQuests().IsEmpty()) {
        for (const Json& templateId : _group["quests"].Items()) {
            Deal(TextOf(templateId));
        }
    }
    const int today = _request.Today();
    const int lastDay = MidnightOf(_player.Notes("calendarDays")[_groupId]);
    // The noted day never goes back, or a clock set back and forth again would count the same day
    // twice.
    _player.Notes("calendarDays").Set(_groupId, std::max(today, lastDay));

    const std::string next = OpenQuests().FindOrDefault([this](const std::string& id) { return !IsCompleted(id); });
    // However many days have passed, one quest is completed: from 1728000000 to 1728259200 are
    // three days, and still only the first uncompleted one is marked.
    if (lastDay > 0 && today > lastDay && !next.empty()) {
        _player.EditRecord("quests", next).Set("is_completed", true);
    }
}

void QuestDealer::FillSlots() {
    while (OpenQuests().Count() < IntOf(_group["active_quests"])) {
        const std::string templateId = ChooseNextTemplate();
        if (templateId.empty()) {
            return;
        }
        Deal(templateId);
    }
}

} // namespace backend
