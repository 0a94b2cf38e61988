using static Veltrane.Client.ZVCUIInvenEquipSlot.EQUIP_SLOT_STATE;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Gallery;

/// <summary>The slot with each kind of thing, with each mark, and as equipment.</summary>
sealed class SlotsPage : CardShelf
{
    const int Item = 1018;

    static readonly Action<ZVCUISlot>[] Marks =
    [
        static slot => slot.SetSelected(true),
        static slot => slot.SetCompleteMark(true),
        static slot => slot.SetDisable(true, "Closed"),
        static slot => slot.SetDenied(true),
        static slot => slot.SetUsable(true),
        static slot => slot.SetItemDetailIcon(true),
        static slot => slot.SetEventGet(true),
        static slot => slot.SetUsedMark(true),
        static slot => slot.SetRewardFx(true),
        static slot => slot.SetTopNotice("Today", true),
        static slot => slot.SetFirstGetMark(true),
        static slot => slot.SetFirstAllClearMark(true),
        static slot => slot.SetOnetimeMark(true),
        static slot => slot.SetMainRewardMark(true),
        static slot => slot.SetEventDropMark(true),
        static slot => slot.SetHaveCount(12),
        static slot => slot.SetRedudantMark(true),
        static slot => slot.SetDuplicateSelection(true),
        static slot => slot.SetBonusRate(20),
        static slot => slot.SetCountRange(100, 250),
        static slot => slot.SetHaveCount(0, bInfinite: true),
        static slot => slot.SetAdditionalText("Rank 3"),
        static slot => slot.SetSeized(true),
        static slot => slot.SetEquipEffect(true),
        static slot => slot.SetEmpty(),
        static slot => slot.SetEmptyMaterial(),
        static slot => slot.SetLock(),
    ];

    static readonly Action<ZVCUISlotEquip>[] EquipMarks =
    [
        static _ => { },
        static slot => slot.SetSlotState(ESS_SELECTED),
        static slot => slot.SetSlotState(ESS_DELETE),
        static slot => slot.SetLock(true, bBig: false),
        static slot => slot.SetLock(true, bBig: true),
        static slot => slot.SetSlotMessage(true, "In use", Palette.Harm),
        .. Enum.GetValues<ZVC_EQUIP_UPGRADE_STATE>().Skip(1).Select(Upgrade),
        static slot => slot.SetEmptyMaterial(null),
    ];

    public override string Name => "SLOTS_FILLED";

    protected override void Fill()
    {
        SlotData[] kinds =
        [
            SlotData.MakeUnitData(Unit("LUCAN_UNLIT")),
            SlotData.MakeUnitCountData(Unit("HOB").m_UnitID, 3),
            SlotData.MakeUnitData(Operator("JUNE")),
            SlotData.MakeUnitData(ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().First().m_UnitID, 20),
            SlotData.MakeMiscItemData(ZVMMain.IMI_CREDIT, 12000),
            SlotData.MakeEquipData(All<ZVMEquipTemplet>().First().Key, 3),
            SlotData.MakeSkinData(All<ZVMSkinTemplet>().First().Key),
            SlotData.MakeMoldItemData(All<ZVMItemMoldTemplet>().First().Key, 2),
            .. All<ZVMCompanyBuffTemplet>().Take(1).Select(static buff => SlotData.MakeBuffItemData(buff.Key, 1)),
            .. All<ZVMEmoticonTemplet>().Take(1).Select(static emoticon => SlotData.MakeEmoticonData(emoticon.Key, 1)),
            .. All<ZVMDiveArtifactTemplet>().Take(1).Select(static artifact => SlotData.MakeDiveArtifactData(artifact.Key, 1)),
        ];
        Array.ForEach(kinds, kind => Slot(kind, showsName: true));
        NextRow(72);
        Array.ForEach(Marks, mark => mark(Slot(SlotData.MakeMiscItemData(Item, 5))));
        Array.ForEach([1031, 611, 612, 613], drink => Slot(SlotData.MakeMiscItemData(drink, 1)));
        NextRow();
        foreach (var (mark, piece) in EquipMarks.Zip(All<ZVMEquipTemplet>().Where(static (_, index) => index % 3 == 0)))
        {
            var slot = Add<ZVCUISlotEquip>("AB_ICON_SLOT_EQUIP", "ab_inven_icon");
            slot.SetData(ZVCEquipSortSystem.MakeTempEquipData(piece.Key));
            mark(slot);
        }

        NextRow();
        ShowCosts();
    }

    static Action<ZVCUISlotEquip> Upgrade(ZVC_EQUIP_UPGRADE_STATE state) => slot => slot.SetUpgradeSlotState(state);

    void ShowCosts()
    {
        foreach (var layout in (string[])["COST_SLOT", "COST_LINE"])
        {
            Add<ZVCUIItemCostSlot>(layout).SetData(Item, 5, 120);
            Add<ZVCUIItemCostSlot>(layout).SetData(Item, 5, 3);
            Add<ZVCUIItemCostSlot>(layout).SetData(Item, 5, 200000);
            Add<ZVCUIItemCostSlot>(layout).SetData(ZVMMain.IMI_CREDIT, 12000, 50000, bShowEvent: true);
            Add<ZVCUIItemCostSlot>(layout).SetData(ZVMMain.IMI_CREDIT, 12000, 0);
            Add<ZVCUIItemCostSlot>(layout).SetData(0, 0, 0);
            NextRow();
        }
    }
}
