/*
 * Open loads one local deck per stage of the trim, then RefreshUI reads the cleared level, selects
 * the next one and fills the whole screen. A change of level or squad redraws just the part that
 * depends on it, through ShowSelectedLevel or UpdateSquadSlot. The squads live in
 * ZVCLocalDeckDataManager, which the squad slots and the start of the run read; it is cleared on
 * opening and on closing.
 */
namespace Veltrane.Client;

/// <summary>Readies a run through a trim: a level, and a squad for each of its stages.</summary>
[ScreenLayout("ab_ui_trim", "AB_UI_TRIM_DUNGEON", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIPopupTrimDungeon : SingleScreen<ZVCUIPopupTrimDungeon>
{
    readonly TrimCountdown countdown = new();
    ZVMTrimTemplet? trim;

    public Label m_lbDungeonName = null!;
    public Label m_lbDungeonDesc = null!;
    public Label m_lbEnterLimit = null!;
    public Label m_lbRemainDate = null!;
    public Label m_lbTrimLevel = null!;
    public Label m_lbTrimLevelScore = null!;
    public Label m_lbRecommendedPower = null!;
    public Image m_imgMap = null!;
    public List<ZVCUITrimSquadSlot> m_squadSlot = [];
    public SceneObject? m_battleCondParent;
    public ZVCUITrimReward m_trimReward = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_TRIM_DUNGEON_MENU");

    public override string GuideTempletID => "ARTICLE_TRIM_INFO";

    public int TrimId { get; private set; }

    public void Open(int trimId)
    {
        (TrimId, trim) = (trimId, ZVMTrimTemplet.Find(trimId));
        // Decks are numbered by stage alone, so those of another trim must go before these are
        // loaded.
        ZVCLocalDeckDataManager.Clear();
        // Without a templet the loop has nothing to load, and the loaded state below is false.
        foreach (var (stage, dungeonId) in (trim?.TrimDungeonIds ?? []).Index())
        {
            ZVCLocalDeckDataManager.LoadLocalDeckData(ZVCUITrimUtility.GetTrimDeckKey(trimId, dungeonId), stage, ZVMMain.DECK_UNIT_COUNT);
        }

        ZVCLocalDeckDataManager.SetDataLoadedState(trim is not null);
        UIOpened();
        RefreshUI(resetLevelTab: true);
    }

    /// <param name="resetLevelTab">The list begins anew at the next level.</param>
    public void RefreshUI(bool resetLevelTab)
    {
        var (user, map) = (ZVCScenManager.CurrentUserData(), ZVCUITrimUtility.MapOf(trim));
        m_maxTrimLevel = trim?.MaxTrimLevel ?? 0;
        m_clearedLevel = ZVCUITrimUtility.GetClearedTrimLevel(user, TrimId);
        // Needs both levels above, and comes before the list and the details, which read it. A
        // level the player had picked gives way to the next one at each refresh.
        SelectedLevel = HighestLevel;
        (m_lbDungeonName.Text, m_lbDungeonDesc.Text) = (ZVCUITrimUtility.NameOf(trim), ZVCUITrimUtility.DescriptionOf(trim));
        ZVCUtil.SetImageSprite(m_imgMap, map, bDisableIfSpriteNull: true);
        m_lbEnterLimit.Text = ZVCUITrimUtility.GetEnterLimitMsg();
        countdown.Write(m_lbRemainDate);
        ShowLevels(resetLevelTab);
        ShowSelectedLevel();
        UpdateStartButtonState(user);
    }

    /// <summary>Tells the squad screen over it what the squads are for.</summary>
    public void Brief(DeckViewBriefing briefing) =>
        briefing.ShowTrim(ZVCUITrimUtility.NameOf(trim), SelectedLevel, ZVCUITrimUtility.GetRecommendedPower(SelectedLevel));

    public override void CloseInternal()
    {
        ZVCLocalDeckDataManager.Clear();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        foreach (var (i, slot) in m_squadSlot.Index())
        {
            // Each slot calls back after the squad screen was left, and then all slots are
            // redrawn, since that screen can change any of the squads.
            slot.Init(i, UpdateSquadSlot);
        }

        InitLevels();
        InitStart();
        m_trimReward.Init();
        ZVCUITrimUtility.InitBattleCondition(m_battleCondParent, showToolTip: true);
    }

    protected override void OnFrame() => countdown.Update(m_lbRemainDate);

    /// <summary>
    /// Runs after each change of SelectedLevel. The squad slots are part of it because their
    /// warnings compare power with the level.
    /// </summary>
    void ShowSelectedLevel()
    {
        m_lbTrimLevel.Text = $"{SelectedLevel}";
        m_lbTrimLevelScore.Text = $"{ZVCUITrimUtility.GetTrimLevelScore(TrimId, SelectedLevel):#,0}";
        m_lbRecommendedPower.Text = $"{ZVCUITrimUtility.GetRecommendedPower(SelectedLevel):N0}";
        m_trimReward.SetData(TrimId, SelectedLevel);
        ZVCUITrimUtility.SetBattleCondition(m_battleCondParent, trim, SelectedLevel, showToolTip: true);
        UpdateSquadSlot();
    }

    void UpdateSquadSlot()
    {
        foreach (var (i, slot) in m_squadSlot.Index())
        {
            slot.SetActive(i < ZVMTrimTemplet.TrimDungeonCount);
            // A slot beyond the trim's stages gets dungeon 0.
            slot.SetData(TrimId, trim?.TrimDungeonIds.ElementAtOrDefault(i) ?? 0, SelectedLevel);
        }
    }
}
