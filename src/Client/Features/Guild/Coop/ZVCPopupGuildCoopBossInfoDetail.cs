namespace Veltrane.Client;

/// <summary>All bosses of the session, the running one in its picture.</summary>
[ScreenLayout(ZVCUIGuildCoop.Bundle, "ZVM_UI_POPUP_CONSORTIUM_COOP_RAID_BOSS_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopBossInfoDetail : Popup<ZVCPopupGuildCoopBossInfoDetail>
{
    List<GuildRaidTemplet> m_lstRaidTemplet = [];

    public ZVCPopupGuildCoopBossInfoDetailSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbName = null!;
    public Image m_imgBoss = null!;
    public LoopingList m_loop = null!;

    public void Open()
    {
        var current = ZVCGuildCoopManager.m_cGuildRaidTemplet;
        m_lstRaidTemplet = GuildDungeonTempletManager.GetRaidTempletList(current?.seasonRaidGroup ?? 0) ?? [];
        if (ZVMDungeonManager.GetDungeonTempletBase(current?.stageId ?? 0) is not { } dungeon)
        {
            Log.Error($"dungeonTempletBase is null - id : {current?.stageId}");
            return;
        }

        m_lbName.Text = dungeon.GetDungeonName();
        m_imgBoss.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UNIT_FACE_CARD", current!.raidBossFaceCardName);
        UIOpened();
        m_loop.Show(m_lstRaidTemplet.Count, fromFirst: true);
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        _ = new CellPool<ZVCPopupGuildCoopBossInfoDetailSlot>(m_loop, m_pfbSlot, (slot, index) => slot.SetData(m_lstRaidTemplet[index]));
    }
}
