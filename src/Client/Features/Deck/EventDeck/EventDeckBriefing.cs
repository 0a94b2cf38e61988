namespace Veltrane.Client;

/// <summary>Where an event deck is going and who waits there. Each mode has its own mood.</summary>
public sealed class EventDeckBriefing : Component
{
    List<ZVMBattleConditionTemplet> conditions = [];

    public Image m_imgDeckBG = null!;
    public Color m_colFierce = Color.White;
    public Color m_colNightmare = Color.White;
    public Color m_colShadow = Color.White;
    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;

    /// <summary>What a palace's battle asks for. Other modes have told it on the way here.</summary>
    public Label m_lbDescription = null!;
    public SceneObject m_objGuildCoopInfo = null!;
    public Label m_lbClearPercent = null!;
    public Image m_imgClearGauge = null!;
    public Label m_lbNextArtifactCount = null!;
    public SceneObject m_objEnemies = null!;
    public ZVCUIComEnemyList m_EnemyList = null!;
    public SceneObject m_objBoss = null!;
    public Image m_imgBoss = null!;
    public Label m_BOSS_LEVEL_Text = null!;
    public Image m_CLASS_Icon = null!;
    public Label m_CLASS_Text = null!;
    public BattleConditionList m_BattleConditions = null!;

    public static ZVMFierceBossGroupTemplet? BossOf(int? dungeonID) =>
        ZVMFierceBossGroupTemplet.Values.FirstOrDefault(boss => boss.DungeonID == dungeonID);

    public void Show(ZVMStageTemplet? stage, ZVMDungeonTempletBase? dungeon, DeckContents contents)
    {
        var boss = contents == DeckContents.FIERCE_BATTLE_SUPPORT ? BossOf(dungeon?.m_DungeonID) : null;
        m_lbTitle.Text = stage?.ActTemplet.GetActName() ?? "";
        m_lbSubTitle.Text = stage?.GetDungeonName() ?? dungeon?.GetDungeonName() ?? "";
        m_lbDescription.Text = contents == DeckContents.SHADOW_PALACE ? dungeon?.GetDungeonDesc() ?? "" : "";
        m_lbDescription.Object.SetActive(m_lbDescription.Text.Length > 0);
        m_imgDeckBG.Color = contents switch
        {
            DeckContents.FIERCE_BATTLE_SUPPORT => boss is { UI_HellModeCheck: true } ? m_colNightmare : m_colFierce,
            DeckContents.SHADOW_PALACE => m_colShadow,
            _ => Color.White,
        };
        ShowArena(contents == DeckContents.GUILD_COOP ? dungeon : null);
        ShowBoss(boss is null ? null : dungeon);
        m_objEnemies.SetActive(boss is null);
        if (stage is not null)
        {
            m_EnemyList.SetData(stage);
        }
        else
        {
            m_EnemyList.SetData(dungeon);
        }

        conditions = contents switch
        {
            DeckContents.GUILD_COOP when dungeon?.BattleCondition is { } own => [own],
            DeckContents.FIERCE_BATTLE_SUPPORT => ZVCScenManager
                .GetScenManager()
                ?.GetZVCFierceBattleSupportDataMgr()
                ?.GetCurBattleCondition()
                ?? [],
            _ => [],
        };
        m_BattleConditions.Show(conditions, namesFavoured: contents == DeckContents.GUILD_COOP);
    }

    public bool Favours(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit) is { } templet && conditions.Exists(condition => condition.Favours(templet));

    void ShowArena(ZVMDungeonTempletBase? dungeon)
    {
        var arena = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.Values.FirstOrDefault(one =>
            one.SeasonDungeonId == dungeon?.m_DungeonID
        );
        m_objGuildCoopInfo.SetActive(arena is not null);
        if (arena?.StageArenaIndex is not { } index)
        {
            return;
        }

        var cleared = ZVCGuildCoopManager.GetClearPointPercentage(index);
        m_lbTitle.Text = ZVCStringTable.GetString("SI_DP_CONSORTIUM_DUNGEON_DUNGEON_UI_ARENA_INFO", index);
        m_lbNextArtifactCount.Text = ZVCStringTable.GetString(
            "SI_DP_CONSORTIUM_DUNGEON_ARTIFACT_DUNGEON_CHALLENGE_INFO",
            ZVCGuildCoopManager.GetCurrentArtifactCountByArena(index) + 1
        );
        (m_lbClearPercent.Text, m_imgClearGauge.FillAmount) = ($"{cleared * 100:N0}%", cleared);
    }

    void ShowBoss(ZVMDungeonTempletBase? dungeon)
    {
        var script = dungeon is null ? null : ZVMDungeonManager.GetDungeonTemplet(dungeon.m_DungeonStrID);
        var kind = script is null ? null : ZVMUnitManager.GetUnitTempletBase(script.m_BossUnitStrID);
        m_objBoss.SetActive(kind is not null);
        if (kind is not null)
        {
            m_imgBoss.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, kind);
            m_BOSS_LEVEL_Text.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", dungeon!.m_DungeonLevel);
            (m_CLASS_Icon.Sprite, m_CLASS_Text.Text) = (ZVCResourceUtility.GetOrLoadUnitRoleIcon(kind), ZVCUtilString.GetRoleText(kind));
        }
    }
}
