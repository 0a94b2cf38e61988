namespace Veltrane.Gallery;

/// <summary>What stands beside a unit or an operator: who it is, how it feels, what it can do.</summary>
sealed class UnitDetailsPage : CardShelf
{
    public override string Name => "DETAILS_UNIT";

    protected override void Fill()
    {
        ShowSummary(Unit("ILSE"));
        ShowSummary(ZVCUtil.MakeDummyUnit(ZVMUnitManager.GetUnitID("ZVM_UNIT_LUCAN_UNLIT"), bSetMaximum: true));
        ShowSummary(null);
        NextRow();
        foreach (var (now, next) in new[] { (1946, 1946), (1946, 2100), (2400, 2400) })
        {
            Add<ZVCUIComStatEnhanceBar>("STAT_BAR").SetUIData(now, next, 2400);
        }

        Add<ZVCUIComUnitLoyalty>("LOYALTY").SetLoyalty(new ZVMUnitData { loyalty = 6400 });
        Add<ZVCUIComUnitLoyalty>("LOYALTY").SetLoyalty(new ZVMUnitData { loyalty = 10000 });
        Add<ZVCUIComUnitLoyalty>("LOYALTY").SetLoyalty(new ZVMUnitData { loyalty = 10000, isPermanentContract = true });
        NextRow();
        var owned = GalleryPlayer.User.m_ArmyData.m_dicMyOperator.Values.Take(4).ToList();
        Add<ZVCUIOperatorSkill>("OPERATOR_SKILL").SetData(owned[0].mainSkill);
        Add<ZVCUIOperatorSkill>("OPERATOR_SKILL").SetData(owned[^1].subSkill);
        NextRow();
        Row().SetData(owned[0], ZVMDeckIndex.None, true, null);
        Row().SetData(owned[1], owned[0], null);
        Row().SetData(owned[1], owned[2], null);
        var busy = Row();
        busy.SetData(owned[3], ZVMDeckIndex.None, true, null);
        busy.SetSlotState(ZVCUnitSortSystem.eUnitState.DUPLICATE);
        Row().SetEmpty(true, null);
        NextRow();
        foreach (var sign in Enum.GetValues<ZVCUIComCharacterEmotion.Type>().Skip(1))
        {
            Add<ZVCUIComCharacterEmotion>("EMOTION").Play(sign);
        }
    }

    void ShowSummary(ZVMUnitData? unit)
    {
        var summary = Add<ZVCUICharInfoSummary>("UNIT_SUMMARY");
        summary.Init();
        summary.SetData(unit);
    }

    ZVCUIOperatorDeckSelectSlot Row() => Add<ZVCUIOperatorDeckSelectSlot>("ZVM_UI_OPERATOR_DECK_SELECT_SLOT", "ab_ui_zvm_ui_operator_deck");
}
