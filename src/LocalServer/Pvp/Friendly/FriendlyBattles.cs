/*
 * Starts friendly battles, from the squads chosen in a lobby or from a draft, and records them.
 * Both ways fill the two teams first and then meet in the last Begin, which applies the agreed
 * rules and hands the game to Matches. They differ in how a history is made, so each passes its
 * own record function, called for a seat when the battle is settled. A draft can also end early
 * through LeaveDraft, which leaves no history.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The battles of friends. They change no standing, and have the rules that both have agreed on.</summary>
public sealed class FriendlyBattles(GameServer server) : Feature(server)
{
    public const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_PRIVATE;

    Matches Matches => Server.Feature<Matches>();

    /// <summary>Within a change: with the squads that both have chosen.</summary>
    internal void Begin(FriendlyLobby lobby)
    {
        var game = Matches.NewGame(Type, tier: null);
        // Both places must be taken. FriendlyLobbies checks this, and both squads, before it gets
        // here.
        var (first, second) = (lobby.Players[0]!, lobby.Players[1]!);
        Teams.ForMatch(game.m_ZVMGameTeamDataA, first.Person, first.Entry.deckIndex, Type, Server.People);
        Teams.ForMatch(game.m_ZVMGameTeamDataB, second.Person, second.Entry.deckIndex, Type, Server.People);
        Begin(game, lobby.Rules, lobby.Seats.Select(static seat => seat.Player), Record);

        PvpSingleHistory Record(Player player)
        {
            // Swaps the pair for the second player, so that each history has its owner's squad
            // first.
            var (own, other) = first.Person == player ? (first, second) : (second, first);
            return Matches.Record(player, own.Entry.deckIndex, other.Person, other.Entry.deckIndex, Type);
        }
    }

    /// <summary>Within a change. Who begins is drawn.</summary>
    internal void Draft(FriendlyLobby lobby, List<IPerson> players)
    {
        // Drawing 1 puts players[1] first and players[0] second, as 1 - 1 is 0. The lobby is
        // closed by now, so the plan carries its rules along for the battle, and a list of its
        // watchers that LeaveDraft can shorten.
        var first = PerThreadRandom.Instance.Next(2);
        Server
            .Feature<Drafts>()
            .Open(
                new(Type, players[first], players[1 - first], room => Begin(room, lobby.Rules))
                {
                    Watchers = lobby.Watchers.Select(static seat => seat.Player).OfType<Player>().ToList(),
                }
            );
    }

    /// <summary>Within a change. Without one of its players the match is over for everybody.</summary>
    internal void LeaveDraft(Player player)
    {
        var (drafts, room) = (Server.Feature<Drafts>(), Server.Feature<Drafts>().Of(player));
        RefusedException.Unless(room is { Type: Type }, NEC_FAIL_PRIVATE_PVP_NOT_IN_GAME_ROOM);
        // Somebody without a side only watches: he may go at any time, and the draft goes on.
        if (room.SideOf(player) is null)
        {
            room.Plan.Watchers.Remove(player);
            return;
        }

        RefusedException.Unless(room.CanBeLeft, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        drafts.Close(room);
        // Watchers are told as well. The one who leaves is not, as his own request is answered by
        // its caller.
        foreach (var other in room.Audience.Where(one => one != player))
        {
            other.Send(
                new ZVMPacket_PRIVATE_PVP_CANCEL_NOT { targetUserUid = player.Uid, cancelType = PrivatePvpCancelType.OtherPlayerCancelGame }
            );
        }
    }

    void Begin(DraftRoom room, ZVMPrivateGameConfig rules)
    {
        var game = Matches.NewGame(Type, tier: null);
        Teams.FromDraft(game.m_ZVMGameTeamDataA, room.A, Type, Server.People);
        Teams.FromDraft(game.m_ZVMGameTeamDataB, room.B, Type, Server.People);
        Begin(game, rules, room.Audience, player => Matches.Record(player, room));
    }

    /// <summary>
    /// The teams must be filled already, because the rules change what is in them.
    /// </summary>
    void Begin(ZVMGameData game, ZVMPrivateGameConfig rules, IEnumerable<Player?> audience, Func<Player, PvpSingleHistory> record)
    {
        ApplyRules(game.m_ZVMGameTeamDataA, rules);
        ApplyRules(game.m_ZVMGameTeamDataB, rules);
        if (rules.applyBanUpSystem)
        {
            Server.Feature<ArenaBans>().ApplyToAnybody(game);
        }

        Matches.Begin(game, audience, Settle);

        void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
        {
            var history = record(seat.Player);
            Matches.Finish(history, seat);
            // The notice gets a copy, so that it does not share the object kept in the player's
            // history.
            seat.Player.User.m_PrivatePvpHistory.Add(history);
            seat.Player.Report(seat.HasWon ? ZVM_MISSION_COND.PVP_CLEAR_FRIENDLY : ZVM_MISSION_COND.PVP_DEFEATED_FRIENDLY);
            notice.pvpResultData = new() { result = history.Result, history = history.DeepCopy() };
        }
    }

    /// <summary>The team has copies: nobody loses equipment or gains levels by it.</summary>
    static void ApplyRules(ZVMGameTeamData team, ZVMPrivateGameConfig rules)
    {
        if (!rules.applyEquipStat)
        {
            // The slots are emptied along with the items, or units would still refer to equipment
            // that the team no longer has.
            team.m_ItemEquipData.Clear();
            team.m_listUnitData.ForEach(static unit => Array.Clear(unit.m_EquipItemList));
        }

        if (rules.applyAllUnitMaxLevel)
        {
            // The ship is raised like a unit, and OfType skips it if there is none. Each gets its
            // own maximum, which can differ between units.
            foreach (var unit in team.m_listUnitData.Append(team.m_MainShip).OfType<ZVMUnitData>())
            {
                unit.m_UnitLevel = ZVCExpManager.GetUnitMaxLevel(unit);
            }

            team.m_Operator?.level = ZVMOperatorExpTemplet.MaxLevel;
        }
    }
}
