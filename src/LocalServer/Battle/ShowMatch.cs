namespace Veltrane.LocalServer;

/// <summary>
/// A match between two players' first squads that nobody has asked for and that changes nothing, to see one on the screen.
/// </summary>
static class ShowMatch
{
    const string Map = "AB_MAP_NIGHT_STREET";
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_PRIVATE;

    static readonly ZVMDeckIndex firstSquad = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    /// <summary>
    /// An account that does not exist is made, without a password that would open it. A side whose player is away plays by itself, and
    /// whoever else is signed in watches.
    /// </summary>
    [Command]
    static void Match(GameServer server, string first, string second)
    {
        ArgumentOutOfRangeException.ThrowIfEqual(first, second);
        var game = new ZVMGameData { m_ZVM_GAME_TYPE = Type, m_MapID = ZVMMapManager.GetMapTempletByStrID(Map)?.m_MapID ?? 0 };

        // Without supply the first team would fight without its skills.
        game.m_TeamASupply = 2;
        Teams.ForMatch(game.m_ZVMGameTeamDataA, FindOrAdd(server.Players, first), firstSquad, Type, server.People);
        Teams.ForMatch(game.m_ZVMGameTeamDataB, FindOrAdd(server.Players, second), firstSquad, Type, server.People);
        var present = server.Players.Online.ToList();
        server.Feature<Battles>().Open(new(game, present, Settle));
        present.ForEach(player => player.Send(new ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT { gameData = game }));
    }

    static Player FindOrAdd(PlayerStore players, string accountId) =>
        players.Find(accountId) ?? players.Add(accountId, Passwords.Hash(AccessTokens.NewSecret()));

    static void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var isDraw = seat.Battle.Runtime.m_WinTeam == ZVM_TEAM_TYPE.NTT_DRAW;
        notice.deckIndex = firstSquad;
        notice.pvpResultData = new()
        {
            result =
                isDraw ? PVP_RESULT.DRAW
                : seat.HasWon ? PVP_RESULT.WIN
                : PVP_RESULT.LOSE,
        };
    }
}
