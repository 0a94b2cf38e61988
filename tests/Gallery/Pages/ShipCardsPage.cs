using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Gallery;

sealed class ShipCardsPage : CardShelf
{
    static readonly Action<ZVCUIShipSelectListSlot>[] Marks =
    [
        static _ => { },
        static card => card.SetSlotSelectState(eUnitSlotSelectState.SELECTED),
        static card => card.SetSlotSelectState(eUnitSlotSelectState.DELETE),
        static card => card.SetMainShipMark(),
        static card => card.SetRecall(true),
        static card => card.SetLock(true),
        static card => card.SetSlotState(ZVCUnitSortSystem.eUnitState.DECKED),
        static card => card.SetFierceBattleOtherBossAlreadyUsed(true),
        static card =>
        {
            card.SetEnableShowBan(true);
            card.SetDataForBan(card.ZVMUnitTempletBase, true, null);
        },
        static card =>
            card.SetDataForCollection(GalleryPlayer.User.m_ArmyData.m_dicMyShip.Values.First(), ZVMDeckIndex.None, null, bEnable: false),
        static card => card.SetEmpty(true, null),
    ];

    public override string Name => "CARDS_SHIPS";

    protected override void Fill()
    {
        var ships = ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().ToList();
        foreach (var (index, mark) in Marks.Index())
        {
            var card = Add<ZVCUIShipSelectListSlot>("CARD_SHIP");
            card.SetData(ships[index * 7 % ships.Count], 10 + (20 * index), true, null);
            mark(card);
        }
    }
}
