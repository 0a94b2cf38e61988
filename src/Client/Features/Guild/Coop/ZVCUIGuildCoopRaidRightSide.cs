namespace Veltrane.Client;

/// <summary>Beside the squads: the guild's boss with its wounds, the artifacts that help against it, and the way into the fight.</summary>
public sealed class ZVCUIGuildCoopRaidRightSide : ZVCUIInstantiatable
{
    const string Bundle = "AB_UI_ZVM_UI_CONSORTIUM_COOP";
    const string Asset = "ZVM_UI_CONSORTIUM_COOP_RAID_RIGHT";

    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public ZVCUIComStateButton m_btnGuide = null!;
    public ZVCUIComStateButton m_csbtnInfo = null!;
    public Image m_imgBossHP = null!;
    public Label m_lbRemainHP = null!;
    public ZVCUIComGuildArtifactContent m_Artifact = null!;
    public SceneObject m_objRemainCount = null!;
    public Label m_lbRemainCount = null!;
    public ZVCUIComStateButton m_csbtnClear = null!;

    /// <summary>They stand where the screen around the panel has its main action.</summary>
    public SceneObject m_objButtons = null!;

    ZVCUIRaidRightSide.onClickAttackBtn? m_dOnClickAttackBtn;
    int m_RaidGroupId;
    int m_BossStageId;

    public static ZVCUIGuildCoopRaidRightSide? OpenInstance(SceneObject trParent, ZVCUIRaidRightSide.onClickAttackBtn onClickAttackBtn)
    {
        var panel = OpenInstance<ZVCUIGuildCoopRaidRightSide>(Bundle, Asset, trParent);
        panel?.Init(onClickAttackBtn);
        return panel;
    }

    public void CloseInstance() => CloseInstance(Bundle, Asset);

    public void Init(ZVCUIRaidRightSide.onClickAttackBtn onClickAttackBtn)
    {
        m_dOnClickAttackBtn = onClickAttackBtn;
        ZVCUtil.SetBindFunction(m_csbtnClear, OnClickAttackBtn);
        m_csbtnClear.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_csbtnInfo, static () => ZVCPopupGuildCoopBossInfoDetail.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnGuide, () => ZVCUIPopupTutorialImagePanel.Instance?.Open(GetRaidTemplet()?.guideShortCut ?? ""));
        m_Artifact.Init();
        Object.Hide();
    }

    public void Open() => Object.Show();

    public void Close() => Object.Hide();

    public void PutButtonsInto(SceneObject place) => m_objButtons.SetParent(place, keepWorld: false);

    public GuildRaidTemplet? GetRaidTemplet() => GuildDungeonTempletManager.GetGuildRaidTemplet(m_RaidGroupId, m_BossStageId);

    public void SetUI(int raidGroupId, int bossStageId)
    {
        (m_RaidGroupId, m_BossStageId) = (raidGroupId, bossStageId);
        if (GetRaidTemplet() is not { } boss)
        {
            return;
        }

        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_CONSORTIUM_DUNGEON_RESULT_BOSS_LEVEL_INFO", boss.raidStageIndex);
        m_lbName.Text = ZVMDungeonManager.GetDungeonTempletBase(boss.stageId)?.GetDungeonName() ?? "";
        (m_imgBossHP.FillAmount, m_lbRemainHP.Text) = (ZVCGuildCoopManager.BossHealthLeft, ZVCGuildCoopManager.BossHealthText);
        m_Artifact.SetData(ZVCGuildCoopManager.GetMyArtifactDictionary());
        m_btnGuide.Object.SetActive(boss.guideShortCut.Length > 0);
        var fights = ZVCGuildCoopManager.m_BossPlayableCount;
        m_csbtnClear.SetLock(fights < 1);
        m_objRemainCount.SetActive(fights > 0);
        m_lbRemainCount.Text = ZVCStringTable.GetString("SI_DP_RAID_REMAIN_COUNT_ONE_PARAM", fights);
    }

    protected override void OnDestroyed() => m_objButtons.Destroy();

    void OnClickAttackBtn()
    {
        if (m_csbtnClear.m_bLock)
        {
            ZVCPacketHandlers.Check_ZVM_ERROR_CODE(ZVM_ERROR_CODE.NEC_FAIL_GUILD_DUNGEON_BOSS_PLAYABLE);
        }
        else
        {
            m_dOnClickAttackBtn?.Invoke(0, [], 0, 0, false);
        }
    }
}
