namespace Veltrane.Client;

/// <summary>What lies over a battle, and whom it favours. It hides where nothing does.</summary>
public sealed class BattleConditionList : Component
{
    const int m_iMinDisplayUnitID = 1001;
    const int m_iMaxDisplayUnitID = 10000;

    readonly List<ZVCUIComBattleCondition> m_listBattleConditionSlot = [];
    readonly List<StageRewardIcon> m_lstTeamUpBox = [];

    public SceneObject m_Signs = null!;
    public ZVCUIComBattleCondition m_Sign = null!;
    public SceneObject m_rtTeamUpParent = null!;
    public StageRewardIcon m_objTeamUpBox = null!;

    public void Show(ZVMStageTemplet stage)
    {
        var ofTiles = stage.WarfareTemplet?.MapTemplet?.Tiles.Select(static tile => tile.BattleCondition) ?? [];
        var all = ofTiles.Concat(stage.Dungeons.Select(static one => one.BattleCondition));
        Show([.. all.OfType<ZVMBattleConditionTemplet>().Distinct()], namesFavoured: true);
    }

    public void Show(List<ZVMBattleConditionTemplet>? conditions, bool namesFavoured)
    {
        conditions ??= [];
        Object.SetActive(conditions.Count > 0);
        m_listBattleConditionSlot.ShowCopies(
            conditions.Count,
            m_Sign,
            m_Signs,
            static icon => icon.Init(ZVCUIComBattleCondition.OpenTooltip)
        );
        foreach (var (icon, condition) in m_listBattleConditionSlot.Zip(conditions))
        {
            icon.SetData(condition.m_BCondStrID);
        }

        var units = namesFavoured ? FavouredUnits(conditions) : [];
        foreach (var (box, unit) in m_lstTeamUpBox.ShowCopies(units, m_objTeamUpBox, m_rtTeamUpParent))
        {
            box.Show(ZVCUISlot.SlotData.MakeRewardTypeData(ZVM_REWARD_TYPE.RT_UNIT, unit.m_UnitID, 1), showsCount: false);
            box.Slot.SetOpenItemBoxOnClick();
        }
    }

    /// <summary>Single units are named only by conditions that favour no team. Enemies can be of a team, too.</summary>
    internal static List<ZVMUnitTempletBase> FavouredUnits(List<ZVMBattleConditionTemplet> conditions)
    {
        var units = conditions.SelectMany(static one => one.m_hashAffectTeamUpID).SelectMany(ZVMUnitManager.GetListTeamUPUnitTempletBase);
        if (!units.Any())
        {
            units = conditions
                .SelectMany(static one => one.m_hashAffectUnitID)
                .Select(ZVMUnitManager.GetUnitTempletBase)
                .OfType<ZVMUnitTempletBase>();
        }

        return
        [
            .. units
                .Distinct()
                .Where(static unit =>
                    unit
                        is {
                            m_bMonster: false,
                            PickupEnableByTag: true,
                            m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL,
                            m_UnitID: >= m_iMinDisplayUnitID and <= m_iMaxDisplayUnitID
                        }
                    && (unit.m_ShipGroupID == 0 || unit.m_ShipGroupID == unit.m_UnitID)
                ),
        ];
    }
}
