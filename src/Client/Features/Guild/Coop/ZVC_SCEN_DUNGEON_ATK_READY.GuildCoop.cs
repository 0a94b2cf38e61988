namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    /// <summary>Another member was quicker: the way back is the guild's map, where the next arena is. Null for other battles.</summary>
    public ZVCPopupOKCancel.OnButton? WayBackToGuild => m_deckContents == DeckContents.GUILD_COOP ? OnBackButton : null;

    static bool MustBuyArenaTicket(GuildDungeonMemberInfo me) =>
        ZVCGuildCoopManager.m_ArenaPlayableCount < 1 && me.arenaList.Count >= ZVMCommonConst.GuildDungeonConstTemplet.ArenaPlayCountBasic;

    void OnClickGuildCoop(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon)
    {
        var rules = ZVMCommonConst.GuildDungeonConstTemplet;
        if (
            !ZVCPacketHandlers.Check_ZVM_ERROR_CODE(ZVCGuildCoopManager.CanStartArena(dungeon))
            || ZVCGuildCoopManager.GetGuildMemberInfo().Find(static member => member.profile?.userUid == User?.m_UserUID) is not { } me
            || (ZVCGuildCoopManager.m_ArenaPlayableCount < 1 && ZVCGuildCoopManager.m_ArenaTicketBuyCount >= rules.ArenaTicketBuyCount)
            || !HasRoomForLoot()
        )
        {
            return;
        }

        if (MustBuyArenaTicket(me))
        {
            ZVCPopupResourceConfirmBox.Instance?.Open(
                ZVCUtilString.GET_STRING_NOTICE,
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_DUNGEON_PLAY_COUNT_BUY_TEXT"),
                ZVMMain.IMI_QUARTZ,
                rules.TicketCost,
                ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ
            );
        }
        else
        {
            RequestModeBattle(deck, dungeon);
        }
    }
}
