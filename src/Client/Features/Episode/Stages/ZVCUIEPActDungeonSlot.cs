/*
 * Shows one stage as a slot and decides what a press on it does. SetData stores the stage and the
 * callback and then fills the slot; SetLock has to run before SetMedals, which asks CheckLock.
 * ReasonOfLock works out the lock from the stage, and the lock object's active flag keeps that
 * answer for later presses. A slot can be given another stage at any time, so the setters write
 * the off case as well as the on case.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>A stage in a list or on a map: its number, name and face, what the player has won there, and what keeps it closed.</summary>
public sealed partial class ZVCUIEPActDungeonSlot : Component
{
    const float FadeDelayPerPlace = 0.08f;
    const float FadeSeconds = 0.3f;

    /// <summary>
    /// Null until the first SetData; until then the stage index is 0 and a press does nothing.
    /// </summary>
    ZVMStageTemplet? stage;
    Action<ZVMStageTemplet>? m_OnSelectedSlot;

    public ZVCUIComStateButton m_Button = null!;
    public OpacityGroup m_CGDGSlot = null!;
    public Label m_lbDungeonNumber = null!;
    public Label m_lbDungeonName = null!;
    public Label m_lbRecommendFightPower = null!;
    public Image m_imgPlace = null!;
    public Image m_imgBoss = null!;
    public SceneObject m_objBossTag = null!;
    public SceneObject m_objTraining = null!;
    public SceneObject m_objCutscenBG = null!;
    public SceneObject m_objPlaying = null!;
    public SceneObject m_objNew = null!;
    public SceneObject m_goLock = null!;
    public Label m_lbLockDesc = null!;
    public SceneObject m_goClearOn = null!;
    public SceneObject m_goClearOff = null!;
    public SceneObject m_goMissionList = null!;
    public List<Image> m_lstMedal = [];
    public SceneObject m_objClearTime = null!;
    public Label m_lbClearTime = null!;

    /// <summary>Marks the last stage of an act once it is cleared.</summary>
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_lIST_SLOT_BG_SHADOW_CLEAR = null!;

    /// <summary>What the place's picture is multiplied with.</summary>
    public Color m_colNormal = Color.White;

    /// <inheritdoc cref="m_colNormal"/>
    public Color m_colHard = Color.White;

    /// <summary>Some stages stay out of sight until they are reached.</summary>
    public static bool IsListed(ZVMStageTemplet stage) =>
        stage.EnableByTag && (stage.m_StageBasicUnlockType == STAGE_BASIC_UNLOCK_TYPE.SBUT_LOCK || stage.IsReached);

    /// <summary>None for a stage that can be entered.</summary>
    public static string? ReasonOfLock(ZVMStageTemplet stage) =>
        !stage.IsReached && IsUnboughtSideStory(stage) ? ZVCUtilString.GetSidestoryUnlockRequireDesc(stage)
        : !stage.IsReached ? ZVCUtilString.GetUnlockConditionRequireDesc(stage)
        : !ZVMEpisodeMgr.IsUnlockedStage(stage) ? GetString("SI_STAGE_BUY_OPEN")
        : !stage.IsOpenedDayOfWeek() ? ZVCUtilString.GetClosedTodayDesc(stage)
        : null;

    public int GetStageIndex() => stage?.m_StageIndex ?? 0;

    /// <summary>
    /// Answers from the last SetLock, not from the stage as it is now.
    /// </summary>
    public bool CheckLock() => m_goLock.ActiveSelf;

    public void SetEnableNewMark(bool bSet) => m_objNew.SetActive(bSet);

    /// <param name="place">In its list: later ones fade in later.</param>
    public void SetData(ZVMStageTemplet shown, int place, Action<ZVMStageTemplet> onSelected)
    {
        (stage, m_OnSelectedSlot) = (shown, onSelected);
        Object.Show();
        ZVCUtil.SetBindFunction(m_Button, InvokeSelectSlot);
        SetNames(shown);
        SetLock(shown);
        SetMedals(shown);
        SetClearTime(shown);
        UpdateSubUI(shown);
        SetEnableNewMark(shown.IsNew);
        // With no running warfare the left side is null, which never equals the stage shown.
        m_objPlaying.SetActive(Operations.RunningWarfare?.StageTemplet == shown);

        // A fade left from an earlier SetData would go on changing the opacity, so it is stopped
        // before the slot is made transparent.
        Tweens.Stop(m_CGDGSlot);
        m_CGDGSlot.Alpha = 0;
        // The slot at place 5 waits 5 * 0.08 = 0.4 seconds and is fully visible after 0.7.
        m_CGDGSlot.TweenAlpha(1, FadeSeconds).After(FadeDelayPerPlace * place);
    }

    /// <summary>
    /// Weighs the lock first, then the entries, and calls back only when neither stops the player.
    /// IsReached and IsUnlockedStage are asked anew, while CheckLock repeats what the slot shows,
    /// so a stage closed for the day is caught by the second half of the condition.
    /// </summary>
    public void InvokeSelectSlot()
    {
        if (stage is null)
        {
            return;
        }

        // One that waits to be bought is locked, and yet leads to its offer.
        if (!stage.IsReached || (ZVMEpisodeMgr.IsUnlockedStage(stage) && CheckLock()))
        {
            // SetLock put the reason into this label, so the popup and the slot give the same
            // words.
            ZVCPopupMessageManager.AddPopupMessage(m_lbLockDesc.Text);
        }
        else if (IsUsedUp(stage))
        {
            // Without a user the restore count is null and its comparison false, so IsUsedUp never
            // leads here.
            Prompts.Tell("SI_DP_ENTER_LIMIT_OVER");
        }
        else
        {
            m_OnSelectedSlot?.Invoke(stage);
        }
    }

    /// <summary>
    /// ReasonOfLock asks this only for stages not reached, to choose the side story's description
    /// over the general one.
    /// </summary>
    static bool IsUnboughtSideStory(ZVMStageTemplet stage) =>
        stage.EpisodeCategory == EPISODE_CATEGORY.EC_SIDESTORY && !ZVMEpisodeMgr.IsUnlockedStage(stage);

    /// <summary>No entries are left, and none can be bought back.</summary>
    static bool IsUsedUp(ZVMStageTemplet stage) =>
        stage.EntriesLeft() < 1 && Operations.User?.GetStageRestoreCnt(stage.id) >= stage.RestoreLimit;

    void SetNames(ZVMStageTemplet shown)
    {
        // Without a level the label is only hidden; its text is still written below.
        var hasLevel = !shown.IsCutscene && shown.m_STAGE_SUB_TYPE is not (STAGE_SUB_TYPE.SST_PRACTICE or STAGE_SUB_TYPE.SST_TIMEATTACK);
        m_lbDungeonNumber.Text = shown.Number;
        m_lbDungeonName.Text = shown.GetDungeonName();
        m_lbRecommendFightPower.Object.SetActive(hasLevel);
        m_lbRecommendFightPower.Text = GetString("SI_DP_ACT_DUNGEON_SLOT_FIGHT_POWER_DESC", shown.EnemyLevel);
        m_imgPlace.Sprite = shown.Vignette;
        m_imgPlace.Color = shown.m_Difficulty == EPISODE_DIFFICULTY.HARD ? m_colHard : m_colNormal;
        ZVCUtil.SetImageSprite(m_imgBoss, shown.FaceCard, bDisableIfSpriteNull: true);
        // A stage without a dungeon template compares null with the boss type and gets no tag.
        m_objBossTag.SetActive(!shown.IsPractice && shown.DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_BOSS_KILL);
        m_objTraining.SetActive(shown.IsPractice);
        m_objCutscenBG.SetActive(shown.IsCutscene);
    }

    void SetLock(ZVMStageTemplet shown)
    {
        // This one answer drives the whole lock display: null means open, and the parts in
        // m_objOpen are active exactly when m_goLock is not.
        var reason = ReasonOfLock(shown);
        m_goLock.SetActive(reason is not null);
        m_lbLockDesc.Text = reason ?? "";
        m_lbDungeonName.Color = reason is null ? Palette.Text : Palette.Muted;
        m_imgBoss.Color = reason is null ? Color.White : Palette.Ink;
        m_objOpen.ForEach(part => part.SetActive(reason is null));
    }

    void SetMedals(ZVMStageTemplet shown)
    {
        // A warfare has medals whatever else it is; other stages lose them if any one of the four
        // kinds applies.
        var hasMedals = shown.WarfareTemplet is not null || !(shown.IsDaily || shown.IsCutscene || shown.IsPractice || shown.IsTutorial);
        var missions = shown.Missions;
        m_goMissionList.SetActive(hasMedals);
        m_goClearOn.SetActive(shown.IsCleared);
        m_ZVM_UI_OPERATION_EPISODE_lIST_SLOT_BG_SHADOW_CLEAR.SetActive(shown.IsCleared && shown == shown.ActTemplet.Stages[^1]);
        // A cleared stage shows m_goClearOn, an open one not yet cleared shows m_goClearOff, and a
        // locked one not cleared shows neither.
        m_goClearOff.SetActive(!shown.IsCleared && !CheckLock());
        // With two missions and three medal images the third is hidden; ElementAtOrDefault keeps
        // its colour lookup from failing. Missions beyond the number of images are not shown.
        foreach (var (i, medal) in m_lstMedal.Index())
        {
            medal.Object.SetActive(i < missions.Count);
            medal.Color = missions.ElementAtOrDefault(i)?.IsDone == true ? Palette.Gold : Palette.Line;
        }
    }

    void SetClearTime(ZVMStageTemplet shown)
    {
        // 0 stands for no time, also when there is no user, and gives the dashes below.
        var best = Operations.User?.GetStageBestClearSec(shown.id) ?? 0;
        m_objClearTime.SetActive(shown.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_TIMEATTACK);
        m_lbClearTime.Text = best > 0 ? ZVCUtilString.GetTimeStringFromSeconds(best) : "-:--:--";
        m_lbClearTime.Color = best > 0 ? Palette.Gold : Palette.Text;
    }
}
