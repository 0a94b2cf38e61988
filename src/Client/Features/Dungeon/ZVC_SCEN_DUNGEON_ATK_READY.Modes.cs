namespace Veltrane.Client;

// Battles that belong to no stage. They always have an event deck, and their modes see to costs and limits.
public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    static ZVCFierceBattleSupportDataMgr? Fierce => ScenManager.GetZVCFierceBattleSupportDataMgr();

    static bool MustBuyArenaTicket(GuildDungeonMemberInfo me) =>
        ZVCGuildCoopManager.m_ArenaPlayableCount < 1 && me.arenaList.Count >= ZVMCommonConst.GuildDungeonConstTemplet.ArenaPlayCountBasic;

    void RequestModeBattle(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon, int palaceID = 0, int times = 0, int bossID = 0)
    {
        isStarting = true;
        ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(deck, 0, 0, dungeon.m_DungeonID, palaceID, false, times, bossID);
    }

    void OnClickStartShadowPalace(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon)
    {
        if (HasRoomForLoot())
        {
            isStarting = true;
            var palaceID = User?.m_ShadowPalace?.currentPalaceId ?? 0;
            ZVCUtil.PlayOpeningCutscene(dungeon, null, () => RequestModeBattle(deck, dungeon, palaceID, m_LastMultiplyRewardCount));
        }
    }

    /// <summary>Whoever fights one boss is bound to it for the season.</summary>
    void ConfirmFierceBattle(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon)
    {
        if (Fierce is not { } fierce || !fierce.IsCanStartDeck(deck))
        {
            return;
        }

        if (fierce.IsFirstSelectedObject(deck))
        {
            var question = ZVCStringTable.GetString("SI_PF_FIERCE_BATTLE_START_CONFIRM_DESC_01", fierce.GetCurBossName());
            Prompts.AskText(question, OnClickStartFierceBattleSupport);
        }
        else
        {
            OnClickStartFierceBattleSupport();
        }

        void OnClickStartFierceBattleSupport()
        {
            if (HasRoomForLoot())
            {
                RequestModeBattle(deck, dungeon, bossID: fierce.CurBossID);
            }
        }
    }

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
