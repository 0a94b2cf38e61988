/*
 * Shows one operator card for each entry of Marks and, in the next row, up to three skins. Fill
 * gives a card its operator first and then applies the mark, so each mark changes a card that is
 * already complete.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Gallery;

/// <summary>The cards of operators, and those of looks.</summary>
sealed class OperatorCardsPage : CardShelf
{
    /// <summary>
    /// The first entry leaves its card as it is, for comparison. Some others read ZVMOperatorData
    /// back from the card, so they work only after SetData.
    /// </summary>
    static readonly Action<ZVCUIOperatorSelectListSlot>[] Marks =
    [
        static _ => { },
        static card => card.SetSlotSelectState(eUnitSlotSelectState.SELECTED),
        static card => card.SetSlotSelectState(eUnitSlotSelectState.DELETE),
        static card => card.SetLock(true),
        static card => card.SetLock(true, bBig: true),
        static card => card.SetContractedUnitMark(true),
        static card => card.SetSlotState(ZVCUnitSortSystem.eUnitState.DECKED),
        static card =>
        {
            card.SetEnableShowBan(true);
            card.SetDataForBan(card.ZVMOperatorData, true, null);
        },
        static card => card.SetDataForContractSelection(card.ZVMOperatorData),
        static card => card.SetDataForCollection(card.ZVMOperatorData, ZVMDeckIndex.None, null, bEnable: false),
        static card => card.SetEmpty(true, null),
    ];

    public override string Name => "CARDS_OPERATORS";

    protected override void Fill()
    {
        string[] names = ["HALE", "JUNE", "SABLE", "VIGIL"];
        foreach (var (index, mark) in Marks.Index())
        {
            var card = Add<ZVCUIOperatorSelectListSlot>("CARD_OPERATOR");
            // The four names take turns: index 5 gives 5 % 4 = 1, which is JUNE.
            card.SetData(Operator(names[index % names.Length]), ZVMDeckIndex.None, true, null);
            mark(card);
        }

        NextRow();
        foreach (var (index, skin) in All<ZVMSkinTemplet>().Take(3).Index())
        {
            var card = Add<ZVCUISkinSlot>("SLOT_SKIN");
            // The first skin is owned and equipped, the second owned and selected, the third none
            // of these.
            card.SetData(skin, bOwned: index < 2, bEquipped: index == 0);
            card.SetSelected(index == 1);
        }
    }
}
