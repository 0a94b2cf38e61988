namespace Veltrane.LocalServer;

static class DeckCommands
{
    /// <summary>Leaves the player's first squad together and takes the others apart, but for those that are away.</summary>
    [Command]
    static void Disband(Player player) =>
        player
            .User.m_ArmyData.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL)
            .Values.Skip(1)
            .Where(static squad => squad.GetState() != ZVM_DECK_STATE.DECK_STATE_DIVE)
            .ToList()
            .ForEach(static squad => squad.Clear());
}
