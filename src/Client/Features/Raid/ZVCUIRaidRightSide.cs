/*
 * Fills the panel that describes a raid, for the raid's screen and for the squads' side alike.
 * Init binds the buttons and toggles once and must come before use; SetUI then stores the raid id
 * and fills everything from the raid manager and the stage's template. The menu type chooses
 * between the time left and the support, the button type which way on is shown. From then on
 * OnFrame refreshes the time and the buttons once a second, while health and rewards wait for the
 * next SetUI.
 */
using static Veltrane.Client.ZVCUIRaidRightSide.ZVC_RAID_SUB_BUTTON_TYPE;
using static Veltrane.Client.ZVCUIRaidRightSide.ZVC_RAID_SUB_MENU_TYPE;

namespace Veltrane.Client;

/// <summary>
/// Describes a raid and leads on: on the raid's screen to the squads or to the reward, beside the squads to the battle, with the support
/// that is ordered for it. Each of the two has a layout with the parts that it needs.
/// </summary>
public sealed partial class ZVCUIRaidRightSide : ZVCUIInstantiatable
{
    const string Bundle = "AB_UI_ZVM_UI_WORLD_MAP_RAID";
    const string Asset = "ZVM_UI_WORLD_MAP_RAID_RIGHT";

    /// <param name="itemCount">With the support.</param>
    public delegate void onClickAttackBtn(long raidUID, List<int> buffIDs, int itemID, int itemCount, bool isTryAssist);

    /// <summary>
    /// Chooses what SetUI prepares: the time that is left, or the support toggles with their costs.
    /// </summary>
    public enum ZVC_RAID_SUB_MENU_TYPE
    {
        NRSMT_REMAIN_TIME,
        NRSMT_SUPPORT_EQUIP,
    }

    /// <summary>
    /// Exactly one of these is shown at a time; exit also hides the count of tries.
    /// </summary>
    public enum ZVC_RAID_SUB_BUTTON_TYPE
    {
        NRSBT_READY,
        NRSBT_ATTACK,
        NRSBT_EXIT,
    }

    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbRemainHP = null!;
    public Image m_imgBossHP = null!;
    public Label m_lbMyAccumDmg = null!;
    public Label? m_lbBossDesc;
    public Image? m_imgEventPointColor;
    public SceneObject? m_objAttendLimit;
    public Label? m_lbAttendLimit;
    public SceneObject? m_objRaidPoint;
    public Label? m_lbWinPoint;
    public Label? m_lbLosePoint;
    public SceneObject? m_objRemainTime_Play;
    public SceneObject? m_objRemainTime_Clear;
    public Label? m_lbRemainTime;
    public ZVCUIComStateButton? m_btnGuide;
    public ZVCUIComStateButton m_csbtnInfo = null!;

    /// <summary>
    /// Null on the raid's own screen, which passes none to Init; a press on attack then does
    /// nothing.
    /// </summary>
    onClickAttackBtn? dOnClickAttackBtn;
    long m_RaidUID;
    double m_fNextUpdateTime;

    /// <summary>
    /// Needs the scene manager to exist already, unlike User, which may be null.
    /// </summary>
    static ZVCRaidDataMgr Raids => ZVCScenManager.GetScenManager()!.GetZVCRaidDataMgr();

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// Not kept in a field: SetDataList replaces held records, and a kept one would go stale.
    /// </summary>
    ZVMRaidDetailData? Raid => Raids.Find(m_RaidUID);

    /// <summary>
    /// The panel comes back already initialised, so the caller goes on with SetUI. It is null when
    /// no instance could be opened.
    /// </summary>
    public static ZVCUIRaidRightSide? OpenInstance(SceneObject parent, onClickAttackBtn? onAttack)
    {
        var panel = OpenInstance<ZVCUIRaidRightSide>(Bundle, Asset, parent);
        panel?.Init(onAttack);
        return panel;
    }

    public void CloseInstance() => CloseInstance(Bundle, Asset);

    public void Init(onClickAttackBtn? onAttack)
    {
        dOnClickAttackBtn = onAttack;
        // The stage is looked up on the click, not here, because no raid id is set yet when Init
        // runs.
        ZVCUtil.SetBindFunction(m_csbtnInfo, () => ZVCPopupEnemyList.Instance?.Open(GetRaidTemplet()?.DungeonTempletBase));
        ZVCUtil.SetBindFunction(m_btnGuide, () => ZVCUIPopupTutorialImagePanel.Instance?.Open(GetRaidTemplet()?.GuideShortCut ?? ""));
        InitButtons();
        InitSupport();
        m_lstReward.ForEach(static slot => slot.Init());
    }

    /// <summary>
    /// A raid that is not held is looked up as stage 0.
    /// </summary>
    public ZVMRaidTemplet? GetRaidTemplet() => ZVMRaidTemplet.Find(Raid?.stageID ?? 0);

    /// <summary>A raid that is not known leaves all as it was.</summary>
    public void SetUI(long raidUID, ZVC_RAID_SUB_MENU_TYPE menuType, ZVC_RAID_SUB_BUTTON_TYPE buttonType)
    {
        // Stored even when the raid turns out to be unknown, as the lookups in the next line
        // already use it.
        m_RaidUID = raidUID;
        if (Raid is not { } raid || GetRaidTemplet() is not { } stage)
        {
            return;
        }

        ZVCUtil.SetRaidEventPoint(m_imgEventPointColor, stage);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", stage.RaidLevel);
        m_lbName.Text = stage.DungeonTempletBase?.GetDungeonName() ?? "";
        ZVCUtil.SetLabelText(m_lbBossDesc, BossOf(stage)?.GetUnitDesc() ?? "");
        ShowHealth(raid);
        ZVCUtil.SetGameobjectActive(m_objAttendLimit, stage.HasAttendLimit);
        ZVCUtil.SetLabelText(m_lbAttendLimit, $"{raid.raidJoinDataList.Count}/{stage.AttendLimit}");
        ZVCUtil.SetGameobjectActive(m_btnGuide?.Object, stage.GuideShortCut.Length > 0);
        ZVCUtil.SetLabelText(m_lbWinPoint, $"{stage.RewardRaidPoint_Victory:N0}");
        ZVCUtil.SetLabelText(m_lbLosePoint, $"{stage.RewardRaidPoint_Fail:N0}");
        // Points are shown only for a raid of the season that is running now. Between seasons the
        // left side is null, which matches no season id.
        ZVCUtil.SetGameobjectActive(m_objRaidPoint, ZVCRaidSeasonManager.GetNowSeasonTemplet()?.RaidSeasonId == raid.seasonID);
        if (menuType == NRSMT_REMAIN_TIME)
        {
            // The same test that UpdateBtns uses, so used up solo tries also show the raid as
            // cleared.
            var isOver = Raids.CheckCompletableRaid(m_RaidUID);
            ZVCUtil.SetGameobjectActive(m_objRemainTime_Clear, isOver);
            ZVCUtil.SetGameobjectActive(m_objRemainTime_Play, !isOver);
            // Comes after the two switches, as it writes the time only while the playing part is
            // active.
            UpdateRemainTime();
        }
        else
        {
            SetEquipUI(raid);
        }

        ShowButtons(raid, stage, buttonType);
        ShowRewards(raid, stage);
        // Has to be last: it runs only while ShowButtons has the attack button active, and it adds
        // up the costs that SetEquipUI has put into the toggles.
        UpdateAttackCostUI();
    }

    public void Open() => Object.Show();

    public void Close() => Object.Hide();

    protected override void OnFrame()
    {
        // The field starts at 0, and each update puts the next one a second later.
        if (Time.Now > m_fNextUpdateTime)
        {
            m_fNextUpdateTime = Time.Now + 1;
            UpdateRemainTime();
            UpdateBtns();
        }
    }

    /// <summary>
    /// An unknown dungeon is searched for under an empty name, and callers have to expect null.
    /// </summary>
    static ZVMUnitTempletBase? BossOf(ZVMRaidTemplet stage) =>
        ZVMUnitManager.GetUnitTempletBase(ZVMDungeonManager.GetDungeonTemplet(stage.m_DungeonID)?.m_BossUnitStrID ?? "");

    void ShowHealth(ZVMRaidDetailData raid)
    {
        // At 250 of 1000 the bar stands at 0.25 and the text reads 250 (25%). A full health of
        // nearly zero gives 0 instead of a division by zero.
        m_imgBossHP.FillAmount = RaidShare.Of(raid.curHP, raid.maxHP);
        m_lbRemainHP.Text = RaidShare.Text(raid.curHP, raid.maxHP);
        // The player's damage is measured against the boss's full health, not against the damage
        // of all; without a join record it is 0.
        m_lbMyAccumDmg.Text = RaidShare.Text(raid.FindJoinData(User?.m_UserUID ?? 0)?.damage ?? 0, raid.maxHP);
    }

    void UpdateRemainTime()
    {
        // The active state of the playing part serves as the switch: a layout without it, or a
        // raid shown as cleared, gets no running time.
        if (m_objRemainTime_Play?.ActiveSelf == true && Raid is { } raid)
        {
            var left = ZVCUtilString.GetTimeSpanString(ZVCSynchronizedTime.GetTimeLeft(raid.expireDate));
            ZVCUtil.SetLabelText(m_lbRemainTime, ZVCStringTable.GetString("SI_DP_WORLD_MAP_RAID_REMAIN_TIME", left));
        }
    }
}
