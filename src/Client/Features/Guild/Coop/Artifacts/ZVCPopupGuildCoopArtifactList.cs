namespace Veltrane.Client;

/// <summary>The artifacts of one arena, in the order in which its medals bring them.</summary>
[ScreenLayout(ZVCUIGuildCoop.Bundle, "ZVM_UI_POPUP_CONSORTIUM_COOP_ARITFACT_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopArtifactList : Popup<ZVCPopupGuildCoopArtifactList>
{
    List<GuildDungeonArtifactTemplet> m_lstTemplet = [];

    /// <summary>How many of the artifacts are won.</summary>
    int m_CurrentIndex;

    public ZVCPopupGuildCoopArtifactListSlot m_pfbSlot = null!;
    public Label m_lbTitle = null!;
    public Label m_lbArtifactCount = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public LoopingList m_loop = null!;

    public void Open(GuildDungeonInfoTemplet guildDungeonInfoTemplet, int clearCount)
    {
        var group = guildDungeonInfoTemplet.StageRewardArtifactGroup;
        (m_CurrentIndex, m_lstTemplet) = (clearCount, GuildDungeonTempletManager.GetDungeonArtifactList(group) ?? []);
        if (m_lstTemplet.Count == 0)
        {
            Log.Error($"ArtifactCount is 0 - id : {group}");
        }

        m_lbTitle.Text = ZVCStringTable.GetString(
            "SI_DP_CONSORTIUM_DUNGEON_ARTIFACT_DUNGEON_POPUP_TITLE",
            guildDungeonInfoTemplet.StageArenaIndex
        );
        m_lbArtifactCount.Text = $"<color=accent>{clearCount}</color>/{m_lstTemplet.Count}";
        UIOpened();
        m_loop.Show(m_lstTemplet.Count, fromFirst: true);
        m_loop.JumpTo(Math.Min(m_lstTemplet.Count - 1, clearCount));
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        _ = new CellPool<ZVCPopupGuildCoopArtifactListSlot>(
            m_loop,
            m_pfbSlot,
            (slot, i) => slot.SetData(m_lstTemplet[i], isWon: i < m_CurrentIndex, isNext: i == m_CurrentIndex),
            static slot => slot.Init()
        );
        ZVCUtil.SetScrollHotKey(m_loop, this);
    }
}
