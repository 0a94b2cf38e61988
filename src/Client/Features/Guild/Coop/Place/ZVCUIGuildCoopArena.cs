namespace Veltrane.Client;

/// <summary>The pin on an arena: its number, the way to the next artifact, those that are won, and who fights there now.</summary>
public sealed class ZVCUIGuildCoopArena : Component
{
    GuildDungeonInfoTemplet? m_GuildDungeonInfoTemplet;
    Action<GuildDungeonInfoTemplet>? m_dOnClickArena;

    public ZVCUIComStateButton m_btn = null!;
    public Label m_lbArenaNum = null!;
    public Image m_imgClearPoint = null!;
    public SceneObject m_objArtifactCount = null!;
    public Label m_lbArtifactHaveCount = null!;
    public SceneObject m_objFight = null!;
    public Label m_lbFightUserName = null!;

    public void InitUI(Action<GuildDungeonInfoTemplet> onClickArena)
    {
        m_dOnClickArena = onClickArena;
        ZVCUtil.SetBindFunction(
            m_btn,
            () =>
            {
                if (m_GuildDungeonInfoTemplet is { } stage)
                {
                    m_dOnClickArena?.Invoke(stage);
                }
            }
        );
    }

    /// <summary>Without a dungeon in this session the pin is locked.</summary>
    public void SetData(GuildDungeonInfoTemplet? templet)
    {
        m_GuildDungeonInfoTemplet = templet;
        m_btn.SetLock(templet is null);
        m_imgClearPoint.Object.SetActive(templet is not null);
        m_objArtifactCount.SetActive(templet is not null);
        m_objFight.Hide();
        m_lbArenaNum.Text = templet is null ? "" : $"{templet.StageArenaIndex}";
        Refresh();
    }

    public void Refresh()
    {
        if (m_GuildDungeonInfoTemplet is { } stage)
        {
            UpdatePlayUser(stage);
            UpdateClearPoint(stage);
        }
    }

    void UpdateClearPoint(GuildDungeonInfoTemplet stage)
    {
        var (won, total, toNext) = ZVCGuildCoopManager.GetProgress(stage.StageArenaIndex);
        m_lbArtifactHaveCount.Text = $"{won}";
        (m_imgClearPoint.FillAmount, m_imgClearPoint.Color) = (toNext, won >= total ? Palette.Good : Palette.Info);
    }

    void UpdatePlayUser(GuildDungeonInfoTemplet stage) =>
        ZVCUIGuildCoopBack.ShowFighter(
            m_objFight,
            m_lbFightUserName,
            ZVCGuildCoopManager.m_lstGuildDungeonArena.Find(one => one.arenaIndex == stage.StageArenaIndex)?.playUserUid ?? 0
        );
}
