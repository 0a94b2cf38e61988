namespace Veltrane.Gallery;

/// <summary>The card of a unit with each mark, and in the views of other screens.</summary>
sealed class UnitCardsPage : CardShelf
{
    public override string Name => "CARDS_UNITS";

    protected override void Fill()
    {
        Card("LUCAN_UNLIT").SetDeckIndex(new(ZVM_DECK_TYPE.NDT_NORMAL, 0));
        Card("VESPER").SetNewMark(true);
        Card("MAREN_LAST_TRAIN").SetFavorite(true);
        Card("ILSE").SetLock(true);
        Card("OLD_DOROTHY").SetSortingTypeValue(true, ZVCUnitSortSystem.eSortOption.Power_High, 8412);
        Card("WREN").SetLimitPossibleMark(true, sameCharCount: 2);
        Card("NOOR").SetLimitPossibleMark(true, bTranscendence: true, sameCharCount: 1);
        Card("BRAM").SetCityLeaderMark(true);
        Card("HOB").SetHaveCount(3);
        Card("SUNA").SetExpBonusMark(true);
        Card("DARIO").SetContractedUnitMark(true);
        Card("YUL").SetRecall(true);
        Add().SetData(Promised(), ZVMDeckIndex.None, true, null);
        Add().SetData(Equipped(), ZVMDeckIndex.None, true, null);
        Card("ODA").SetEnableLevelInfo(false);
        Card("PIKE").SetSlotDisable(true);
        var bans = Add();
        bans.SetEnableShowBan(true);
        bans.SetDataForBan(Kind("YUL"), true, null);
        var boosts = Add();
        boosts.SetEnableShowUpUnit(true);
        boosts.SetDataForBan(Kind("KITE"), true, null, bUp: true);
        Card("MIRA").SetFierceBattleOtherBossAlreadyUsed(true);
        Add().SetDataForContractSelection(Unit("SIGNE"));
        Add().SetDataForCollection(Unit("INES"), ZVMDeckIndex.None, null, bEnable: true);
        Add().SetDataForCollection(Unit("INES"), ZVMDeckIndex.None, null, bEnable: false);
        Add().SetDataForRearm(Unit("MAREN"), ZVMDeckIndex.None, true, null, bShowEqup: false, bShowLevel: true, bUnable: true);
        Add().SetData(Kind("TOBIN"), 0, true, onSelectThisSlot: null);
    }

    /// <summary>Full-grown, and staying for life.</summary>
    static ZVMUnitData Promised()
    {
        var unit = ZVCUtil.MakeDummyUnit(ZVMUnitManager.GetUnitID("ZVM_UNIT_VESPER"), bSetMaximum: true)!;
        unit.SetPermanentContract();
        return unit;
    }

    /// <summary>With a piece of each grade in three of its places.</summary>
    static ZVMUnitData Equipped()
    {
        var unit = Unit("LUCAN");
        unit.m_LimitBreakLevel = 3;
        unit.InitEquipItemFromDb(Piece(ZVM_ITEM_GRADE.NIG_SSR), Piece(ZVM_ITEM_GRADE.NIG_SR), Piece(ZVM_ITEM_GRADE.NIG_R), 0);
        return unit;

        static int Piece(ZVM_ITEM_GRADE grade) => All<ZVMEquipTemplet>().First(piece => piece.m_ZVM_ITEM_GRADE == grade).Key;
    }

    static ZVMUnitTempletBase Kind(string name) => ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_" + name)!;

    ZVCUIUnitSelectListSlot Add() => Add<ZVCUIUnitSelectListSlot>("CARD_UNIT");

    ZVCUIUnitSelectListSlot Card(string name)
    {
        var card = Add();
        card.SetData(Unit(name), ZVMDeckIndex.None, true, null);
        return card;
    }
}
