using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>One arena: how far it is to its next artifact, what waits there, and the way in.</summary>
[ScreenLayout(ZVCUIGuildCoop.Bundle, "ZVM_UI_POPUP_CONSORTIUM_COOP_ARENA_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopArenaInfo : Popup<ZVCPopupGuildCoopArenaInfo>
{
    GuildDungeonInfoTemplet? m_GuildDungeonInfoTemplet;
    ZVMDungeonTempletBase? m_dungeonTempletBase;
    OnClickStart? m_dOnClickStart;

    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbArenaNum = null!;
    public Label m_lbArenaName = null!;
    public Label m_lbArenaClearPoint = null!;
    public Image m_imgClearPoint = null!;
    public SceneObject m_objNextArtifact = null!;
    public ZVCUISlot m_slotArtifact = null!;
    public Label m_lbNextArtifaceDesc = null!;
    public Label m_lbMissingMedals = null!;
    public ZVCUIComDungeonMission m_ZVCUIComDungeonMission = null!;
    public ZVCUIComBattleCondition m_BattleCondition = null!;
    public ZVCUIComEnemyList m_ZVCUIComEnemyList = null!;
    public ZVCUIComStateButton m_btnStart = null!;
    public ZVCUIComStateButton m_btnShowArtifact = null!;
    public Label m_lbArtifactCount = null!;

    public delegate void OnClickStart(ZVMDungeonTempletBase dungeon, int arenaIdx);

    int ArenaIndex => m_GuildDungeonInfoTemplet?.StageArenaIndex ?? 0;

    public void Open(GuildDungeonInfoTemplet templet, OnClickStart onClickStart)
    {
        (m_GuildDungeonInfoTemplet, m_dOnClickStart) = (templet, onClickStart);
        m_dungeonTempletBase = ZVMDungeonManager.GetDungeonTempletBase(templet.SeasonDungeonId);
        if (m_dungeonTempletBase is not { } dungeon)
        {
            Object.Hide();
            Log.Error($"dungeonTempletBase is null - {templet.SeasonDungeonId}");
            return;
        }

        m_lbArenaNum.Text = GetString("SI_DP_CONSORTIUM_DUNGEON_DUNGEON_UI_ARENA_INFO", ArenaIndex);
        m_lbArenaName.Text = dungeon.GetDungeonName();
        m_ZVCUIComDungeonMission.SetData(dungeon, bTextOnly: true);
        ShowCondition(dungeon.BattleCondition);
        Refresh();
        m_ZVCUIComEnemyList.SetData(dungeon);
        // Another arena may have been chosen beside it.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void Refresh()
    {
        var (won, total, toNext) = ZVCGuildCoopManager.GetProgress(ArenaIndex);
        var next = won < total ? GuildDungeonTempletManager.GetArtifactTemplet(ZVCGuildCoopManager.GetNextArtifactID(ArenaIndex)) : null;
        (m_lbArenaClearPoint.Text, m_imgClearPoint.FillAmount) = ($"{toNext * 100:0}%", toNext);
        m_lbArtifactCount.Text = $"{won} / {total}";
        m_lbMissingMedals.Text =
            won < total
                ? GetString("SI_COOP_MISSING_MEDALS", ZVCGuildCoopManager.GetMissingMedals(ArenaIndex))
                : GetString("SI_COOP_ALL_ARTIFACTS");
        m_objNextArtifact.SetActive(next is not null);
        if (next is not null)
        {
            m_slotArtifact.SetData(ZVCUISlot.SlotData.MakeGuildArtifactData(next.artifactId, 1));
            m_lbNextArtifaceDesc.Text = $"<b>{next.GetName()}</b>\n{next.GetDescFull()}";
        }

        m_btnStart.SetLock(ZVCGuildCoopManager.CanStartArena(ArenaIndex) != ZVM_ERROR_CODE.NEC_OK);
    }

    public override void CloseInternal()
    {
        m_dOnClickStart = null;
        base.CloseInternal();
        ZVC_SCEN_GUILD_COOP.Current?.OnCloseInfoPopup();
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        Bind(m_btnStart, OnStart, HotkeyEventType.Confirm);
        m_btnStart.m_bGetCallbackWhileLocked = true;
        Bind(
            m_btnShowArtifact,
            () =>
                ZVCPopupGuildCoopArtifactList.Instance?.Open(
                    m_GuildDungeonInfoTemplet!,
                    ZVCGuildCoopManager.GetCurrentArtifactCountByArena(ArenaIndex)
                )
        );
        m_slotArtifact.Init();
        m_BattleCondition.Init(ZVCUIComBattleCondition.OpenTooltip);
    }

    void ShowCondition(ZVMBattleConditionTemplet? condition)
    {
        m_BattleCondition.SetData(condition?.m_BCondStrID ?? "");
        if (ZVCUtil.GetSpriteBattleConditionICon(condition) is null)
        {
            var none = ZVCUtil.GetSpriteBattleConditionICon("AB_UI_ZVM_UI_COMMON_BC_ICON_NONE");
            ZVCUtil.SetImageSprite(m_BattleCondition.m_imgIcon, none, bDisableIfSpriteNull: true);
        }

        if (condition is null)
        {
            m_BattleCondition.m_lbName?.Text = GetString("SI_DP_NO_EXIST");
        }
    }

    /// <summary>A locked button says why.</summary>
    void OnStart()
    {
        if (m_btnStart.m_bLock)
        {
            ZVCPacketHandlers.Check_ZVM_ERROR_CODE(ZVCGuildCoopManager.CanStartArena(ArenaIndex));
        }
        else if (m_dungeonTempletBase is { } dungeon)
        {
            m_dOnClickStart?.Invoke(dungeon, ArenaIndex);
        }
    }
}
