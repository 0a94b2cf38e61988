namespace Veltrane.LocalServer;

static class DeckCommands
{
    /// <summary>Leaves the player's first squad together and takes the others apart, those against raids too. Those that dive give up.</summary>
    [Command]
    static void Disband(Player player, GameServer server)
    {
        server.Feature<Dives>().End(player);
        var army = player.User.m_ArmyData;
        var squads = army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).Values.Skip(1).Concat(army.GetDeckSet(ZVM_DECK_TYPE.NDT_RAID).Values);
        squads.ToList().ForEach(static squad => squad.Clear());
    }
}
