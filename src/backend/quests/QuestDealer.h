#pragma once

#include "backend/Commands.h"

namespace backend {

/// Deals out the quests of one group, and keeps the player's records of them. How far a quest has come is known only
/// to the game.
///
/// A group is a chain, whose quests come once each and in order, but for those that cannot be done yet and for the car
/// park's, which follows an expansion. With the manager "ROTATION" it goes round and round instead, and each quest
/// lasts for `manager_parameter` seconds. With the manager "CALENDAR" all are open at once, and the server itself
/// completes one for each new day on which the player plays.
class QuestDealer {
public:
    /// Opens the groups that the player lacks, and fills every free slot. A quest whose time is up may be finished and
    /// not yet claimed, so the game itself has it replaced.
    static void RefreshAllGroups(Request& request);

    /// Drops the records of closed quests. A game that is running must still hear of them, so this is for a login.
    static void ForgetClosedQuests(Player& player);

    /// Moves each calendar on if this is the player's first sign of life on a day (UTC). The very first day does not
    /// count.
    static void AdvanceCalendars(Request& request);

    QuestDealer(Request& request, std::string groupId);

    bool IsRotation() const { return _group["manager"] == "ROTATION"; }
    bool IsCalendar() const { return _group["manager"] == "CALENDAR"; }
    bool IsCompleted(const std::string& questId) const;
    bool IsOpen(const std::string& questId) const;
    std::string TemplateOf(const std::string& questId) const;

    /// Takes a quest out of the group for good, and deals the next one, or the one that is asked for.
    void Replace(const std::string& questId, const std::string& wantedTemplate = {});

private:
    List<std::string> OpenQuests() const;
    void SetOpenQuests(const List<std::string>& questIds);
    bool IsTemplateOpen(const std::string& templateId) const;

    /// Empty when none is left.
    std::string ChooseNextTemplate();
    bool MustWait(const std::string& templateId, const List<std::string>& undealt) const;
    const Json& RowOf(const std::string& templateId) const;
    void Deal(const std::string& templateId);
    void FillSlots();
    void AdvanceCalendar();

    Request& _request;
    Player& _player;
    std::string _groupId;
    const Json& _group;
    bool _hasJustExpanded = false; ///< The quest for an expansion is being replaced.
};

} // namespace backend
