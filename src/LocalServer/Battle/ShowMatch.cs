namespace Veltrane.LocalServer;

/// <summary>A match between two players' first squads that nobody has asked for and that changes nothing, to see one on the screen.</summary>
static class ShowMatch
{
    const string Map = "AB_MAP_NIGHT_STREET";
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_PRIVATE;

    static readonly ZVMDeckIndex firstSquad = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    /// <param name="accountIds">
    /// The two sides, then whoever watches. An account that does not exist is made, without a password that would open it; a side whose
    /// player is away plays by itself.
    /// </param>
    public static void Open(GameServer server, IEnumerable<string> accountIds) =>
        server.Changes.Make(() =>
        {
            var players = accountIds
                .Distinct()
                .Select(id => server.Players.Find(id) ?? server.Players.Add(id, Passwords.Hash(AccessTokens.NewSecret())))
                .ToList();
            var game = new ZVMGameData { m_ZVM_GAME_TYPE = Type, m_MapID = ZVMMapManager.GetMapTempletByStrID(Map)?.m_MapID ?? 0 };
            Teams.FromDeck(game.m_ZVMGameTeamDataA, players[0].User, firstSquad, Type);
            Teams.FromDeck(game.m_ZVMGameTeamDataB, players[1].User, firstSquad, Type);
            players.RemoveAll(static player => player.Session is null);
            server.Feature<Battles>().Open(new(game, players, Settle));
            players.ForEach(player => player.Send(new ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT { gameData = game }));
        });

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
