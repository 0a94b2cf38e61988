namespace Veltrane.Client;

/// <summary>Who waits in a stage, bosses first. A press on one of them opens what is known about them.</summary>
public sealed class ZVCUIComEnemyList : Component
{
    readonly List<ZVCDeckViewEnemySlot> m_lstZVCDeckViewEnemySlot = [];

    public Label m_lbEnemyLevel = null!;
    public ZVCDeckViewEnemySlot m_pfbSlot = null!;
    public SceneObject m_ZVM_UI_OPERATION_POPUP_ENEMY_Content = null!;

    public void SetData(int stageID) => SetData(ZVMStageTemplet.Find(stageID));

    /// <summary>Without one the list hides.</summary>
    public void SetData(ZVMStageTemplet? stage) =>
        Show(stage is null ? null : ZVMDungeonManager.GetEnemyUnits(stage).Values, stage, stage?.EnemyLevel ?? 0);

    /// <inheritdoc cref="SetData(ZVMStageTemplet?)"/>
    public void SetData(ZVMDungeonTempletBase? dungeon) =>
        Show(dungeon is null ? null : ZVMDungeonManager.GetEnemyUnits(dungeon).Values, dungeon?.StageTemplet, dungeon?.m_DungeonLevel ?? 0);

    void Show(IEnumerable<ZVCEnemyData>? found, ZVMStageTemplet? stage, int level)
    {
        Object.SetActive(found is not null);
        var (enemies, row) = (found?.Order(new ZVCEnemyData.CompNED()).ToList() ?? [], m_ZVM_UI_OPERATION_POPUP_ENEMY_Content);
        row.AnchoredPosition = row.AnchoredPosition with { X = 0 };
        m_lstZVCDeckViewEnemySlot.ShowCopies(enemies.Count, m_pfbSlot, row);
        foreach (var (i, enemy) in enemies.Index())
        {
            m_lstZVCDeckViewEnemySlot[i].SetEnemyData(enemy, () => ZVCPopupEnemyList.Instance?.Open(enemies, selected: i));
        }

        var hasLevel = stage is null || !(stage.IsPractice || stage.IsTutorial || stage.IsCutscene);
        m_lbEnemyLevel.Text = hasLevel ? ZVCStringTable.GetString("SI_DP_DUNGEON_LEVEL_ONE_PARAM", level) : "";
    }
}
