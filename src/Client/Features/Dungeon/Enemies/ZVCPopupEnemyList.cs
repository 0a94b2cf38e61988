using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The enemies of a battle, and what is known about the chosen one.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_enemy", "ZVM_UI_POPUP_ENEMY_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupEnemyList : Popup<ZVCPopupEnemyList>
{
    readonly List<ZVCDeckViewEnemySlot> m_lstEnemySlot = [];
    List<ZVCEnemyData> m_lstEnemyData = [];

    public ZVCUIComStateButton m_csbtnClose = null!;
    public PointerTriggers m_eventTrigger = null!;
    public ZVCDeckViewEnemySlot m_pfbSlot = null!;
    public SceneObject m_rtLeftSlotParent = null!;
    public Image m_imgEnemyFace = null!;
    public SceneObject m_objBossIcon = null!;
    public Label m_lbEnemyName = null!;
    public Label m_lbEnemyType = null!;
    public Label m_lbEnemyLv = null!;
    public Label m_lbEnemyDesc = null!;
    public Image m_imgEnemyClass = null!;
    public Label m_lbEnemyClass = null!;
    public Image m_imgEnemyAttackType = null!;
    public Label m_lbEnemyAttackType = null!;
    public List<strSkillInfo> m_lstSkillInfo = [];
    public SceneObject m_objTagNone = null!;
    public SceneObject m_objBottomWarfareUI = null!;
    public Label m_lbVictoryCond1 = null!;
    public Label m_lbVictoryCond2 = null!;
    public ZVCUIComDungeonMission m_Missions = null!;
    public ZVCUIComBattleCondition m_objBattleCond = null!;

    public override string MenuName => "ENEMY_LIST_POPUP";

    public void Open(ZVMStageTemplet? stage) => Open([.. ZVMDungeonManager.GetEnemyUnits(stage).Values]);

    public void Open(ZVMWarfareTemplet? warfare) => Open([.. ZVMDungeonManager.GetEnemyUnits(warfare).Values]);

    public void Open(ZVMDungeonTempletBase? dungeon) => Open([.. ZVMDungeonManager.GetEnemyUnits(dungeon).Values]);

    /// <param name="selected">Counted with the bosses first.</param>
    public void Open(List<ZVCEnemyData> enemies, int selected = 0)
    {
        if (enemies.Count > 0)
        {
            m_objBottomWarfareUI.Hide();
            UIOpened();
            UpdateEnemySlot(enemies);
            OnSelectUnitInfo(selected);
        }
    }

    /// <summary>For a tile of a warfare's map: also how its battle is won, and under which condition it is fought.</summary>
    public void Open(int dungeonID, string battleConditionStrID)
    {
        if (ZVMDungeonManager.GetDungeonTemplet(dungeonID) is not { m_DungeonTempletBase: var row } dungeon)
        {
            return;
        }

        Open(row);
        var hasWaves = row.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE;
        m_objBottomWarfareUI.Show();
        m_lbVictoryCond1.Text = GetString(hasWaves ? "SI_DP_WARFARE_POPUP_ENEMY_INFO_WAVE" : "SI_DP_WARFARE_POPUP_ENEMY_INFO_KILL");
        m_lbVictoryCond2.Text = hasWaves ? GetString("SI_DP_WARFARE_POPUP_ENEMY_INFO_WAVE_ONE_PARAM", dungeon.m_listDungeonWave.Count) : "";
        m_Missions.SetData(row, bTextOnly: true);
        m_objBattleCond.Object.SetActive(ZVMBattleConditionManager.GetTempletByStrID(battleConditionStrID) is { m_BCondID: not 0 });
        m_objBattleCond.SetData(battleConditionStrID);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTrigger, Close);
        m_objBattleCond.Init(ZVCUIComBattleCondition.OpenTooltip);
    }

    void UpdateEnemySlot(List<ZVCEnemyData> enemies)
    {
        m_lstEnemyData = [.. enemies.Order(new ZVCEnemyData.CompNED())];
        m_lstEnemySlot.ShowCopies(enemies.Count, m_pfbSlot, m_rtLeftSlotParent);
        foreach (var (i, enemy) in m_lstEnemyData.Index())
        {
            m_lstEnemySlot[i].SetEnemyData(enemy, () => OnSelectUnitInfo(i));
        }
    }

    void OnSelectUnitInfo(int index)
    {
        var enemy = m_lstEnemyData[index];
        foreach (var (i, card) in m_lstEnemySlot.Index())
        {
            card.m_ZVCUIComButton.Select(i == index, bForce: true, bImmediate: true);
        }

        m_objBossIcon.SetActive(enemy.m_ZVM_BOSS_TYPE != ZVM_BOSS_TYPE.NBT_NONE);
        if (ZVMUnitManager.GetUnitTempletBase(enemy.m_UnitStrID) is not { } unit)
        {
            return;
        }

        var target = unit.ShownTargetType;
        m_imgEnemyFace.Sprite = GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, unit);
        m_lbEnemyName.Text = string.IsNullOrEmpty(enemy.m_ChangeUnitName) ? unit.GetUnitName() : GetString(enemy.m_ChangeUnitName);
        m_lbEnemyType.Text = ZVCUtilString.GetUnitAbilityName(unit.m_UnitID);
        m_lbEnemyLv.Text = GetString("SI_DP_LEVEL_ONE_PARAM", enemy.m_Level);
        m_lbEnemyDesc.Text = unit.GetUnitDesc();
        m_imgEnemyClass.Object.Parent!.SetActive(unit.m_ZVM_UNIT_ROLE_TYPE != ZVM_UNIT_ROLE_TYPE.NURT_INVALID);
        m_imgEnemyClass.Sprite = GetOrLoadUnitRoleIcon(unit);
        m_lbEnemyClass.Text = ZVCUtilString.GetRoleText(unit);
        SetImageSprite(m_imgEnemyAttackType, GetOrLoadUnitAttackTypeIcon(target), bDisableIfSpriteNull: true);
        m_lbEnemyAttackType.Text = ZVCUtilString.GetAtkTypeText(target);
        UpdateMonsterSkill(unit.m_UnitID);
    }

    void UpdateMonsterSkill(int unitID)
    {
        var traits =
            ZVCMonsterTagTemplet.Find(unitID)?.lstTags.Select(ZVCMonsterTagInfoTemplet.Find).OfType<ZVCMonsterTagInfoTemplet>().ToList()
            ?? [];
        m_objTagNone.SetActive(traits.Count == 0);
        foreach (var (i, row) in m_lstSkillInfo.Index())
        {
            row.obj.SetActive(i < traits.Count);
            if (i < traits.Count)
            {
                row.Desc.Text = GetString(traits[i].m_MonsterTagDesc);
                row.Icon.Sprite = GetOrLoadAssetResource<Sprite>(
                    "AB_UI_ENEMY_SKILL_ICON",
                    traits[i].m_MonsterTagIcon,
                    tryParseAssetName: true
                );
            }
        }
    }

    /// <summary>The row of one trait.</summary>
    [LayoutRecord]
    public sealed class strSkillInfo
    {
        public SceneObject obj = null!;
        public Image Icon = null!;
        public Label Desc = null!;
    }
}
