/*
 * Draws one boss group as an entry of a list. Both forms of SetData go through Show, which keeps
 * the group's id and sets picture, name and background; after that they differ in the clear marks
 * and in which boss gives the picture. OnClicked only paints the selection: this class does not
 * bind the button itself.
 */
namespace Veltrane.Client;

/// <summary>One of the season's bosses, in a list.</summary>
public sealed class ZVCUIFierceBattleBossListSlot : Component
{
    const string Pictures = "ab_ui_zvm_ui_fierce_battle_boss_thumbnail";

    public ZVCUIComStateButton m_csbtnBtn = null!;
    public Image m_bossImage = null!;
    public Label m_lbName = null!;

    /// <summary>Behind the boss: the nightmare form has a field of its own, and what is over is dark.</summary>
    public SceneObject m_BOSS_LIST_SLOT_BUTTON_BASIC = null!;
    public SceneObject m_BOSS_LIST_SLOT_BUTTON_NIGHTMARE = null!;
    public SceneObject m_BOSS_LIST_SLOT_BUTTON_END = null!;

    public SceneObject m_objSelect = null!;
    public SceneObject m_objBossClearCnt = null!;
    public List<Image> m_lstClearImage = [];
    public SceneObject m_objNoneRecord = null!;

    public int m_fierceBossGroupID { get; private set; }

    static ZVCFierceBattleSupportDataMgr Season => ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();

    public static Sprite? PictureOf(ZVMFierceBossGroupTemplet? boss) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Pictures, boss?.UI_BossFaceSlot ?? "");

    /// <summary>As the player stands against it.</summary>
    /// <param name="bSeason">It is still there to be fought.</param>
    public void SetData(bool bSeason, int bossGroupdID, int playableBossLv)
    {
        Show(bossGroupdID, ZVMFierceBossGroupTemplet.GetBossGroupTemplet(bossGroupdID, playableBossLv), bSeason);
        ChallengeLevels.Colour(m_lstClearImage, Season.GetClearLevel(bossGroupdID));
        m_objBossClearCnt.SetActive(true);
        // Each call assumes a record, so a caller that knows of none has to call
        // SetHasRecord(false) after SetData, not before.
        SetHasRecord(true);
    }

    /// <summary>Shows a boss that another player has fought.</summary>
    public void SetData(int bossGroupdID)
    {
        Show(bossGroupdID, ZVMFierceBossGroupTemplet.GetBossGroupTemplet(bossGroupdID, 1), isRunning: true);
        // Replaces the picture that Show has just set from level 1 with that of the group's last
        // row, so it has to come second. Name and background stay those of level 1.
        m_bossImage.Sprite = PictureOf(Season.GetBossGroupList(bossGroupdID)?.LastOrDefault());
        m_objBossClearCnt.SetActive(false);
    }

    public void OnClicked(bool bSelected) => m_objSelect.SetActive(bSelected);

    public void SetHasRecord(bool bHas) => m_objNoneRecord.SetActive(!bHas);

    void Show(int group, ZVMFierceBossGroupTemplet? boss, bool isRunning)
    {
        m_fierceBossGroupID = group;
        m_bossImage.Sprite = PictureOf(boss);
        // If the row is missing, the name is asked for at level 1.
        m_lbName.Text = Season.GetTargetBossName(group, boss?.Level ?? 1);
        // A missing row counts as basic, so one of the two fields is in view in either case. The
        // dark one is set independently and can be active together with either.
        m_BOSS_LIST_SLOT_BUTTON_BASIC.SetActive(boss is not { UI_HellModeCheck: true });
        m_BOSS_LIST_SLOT_BUTTON_NIGHTMARE.SetActive(boss is { UI_HellModeCheck: true });
        m_BOSS_LIST_SLOT_BUTTON_END.SetActive(!isRunning);
    }
}
