/*
 * Supplies the pages for popups that want an answer: confirmations, text input, prices, amounts,
 * missing items and a larger inventory. Several popups appear twice with one input changed, so
 * that two of their states can be compared: PRICE and PRICE_SHORT differ in the amount, EXPAND and
 * EXPAND_FULL in the current count. Expand, OfferFilm, Box and Things prepare the arguments for
 * these entries.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Gallery;

// What asks before something is done, spent or typed.
sealed partial class OpenedPage
{
    /// <summary>
    /// PRICE_SHORT and LACK ask for this many of Item, where PRICE asks for 5. They show a shortage
    /// only while the gallery's player holds fewer than 5000.
    /// </summary>
    const int Much = 5000;

    /// <summary>
    /// Most entries use fixed values, but WITHDRAW searches the stages and needs one whose
    /// RestoreLimit is above zero, since First throws when none fits.
    /// </summary>
    static IEnumerable<OpenedPage> Questions() =>
        [
            new("OK", static () => ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_CANNOT_EXPAND_INVENTORY)),
            new(
                "HARM",
                static () =>
                    ZVCPopupOKCancel.OpenOKCancelBox("Leave the guild?", "Your badge stays here.", null, null, "Leave", bUseRed: true)
            ),
            new(
                "INPUT",
                static () => ZVCPopupInputText.Instance!.OpenOKCancelBox("Greeting", "Say hello.", "Your words", null, null, false, 13)
            ),
            new("CHANGE", static () => ZVCPopupChangeConfirm.Instance!.Open("Change", "Attack", "Haste", "Take the new set?", null)),
            new("POINTS", static () => ZVCPopupResourceTextConfirmBox.Instance!.Open("Points", "Spend them?", "2,000,000,000", null)),
            new("PRICE", static () => ZVCPopupResourceConfirmBox.Instance!.Open("Train", "Train the skill?", Item.ID, 5, null)),
            new("PRICE_SHORT", static () => ZVCPopupResourceConfirmBox.Instance!.Open("Train", "Train the skill?", Item.ID, Much, null)),
            new(
                "PRICE_LEFT",
                static () =>
                    ZVCPopupResourceConfirmBox.Instance!.OpenWithLeftCount(
                        "Enter again",
                        "Once more today?",
                        ZVMMain.IMI_QUARTZ,
                        30,
                        1,
                        3,
                        null
                    )
            ),
            new(
                "PRICE_LIST",
                static () =>
                    ZVCPopupResourceConfirmBox.Instance!.OpenItemSlotList("Take all", "This goes to the inventory.", Things(), null)
            ),
            new(
                "SLIDER",
                static () => ZVCPopupItemSlider.Instance!.Open("How many?", "They are used at once.", Item, 1, 60, 80, true, null)
            ),
            new(
                "USE_COUNT",
                static () => ZVCPopupMiscUseCount.Instance!.Open(ZVCPopupMiscUseCount.USE_ITEM_TYPE.Common, 2003, Box(2003), null)
            ),
            new(
                "WITHDRAW",
                static () =>
                    ZVCPopupResourceWithdraw.Instance!.OpenForRestoreEnterLimit(
                        All<ZVMStageTemplet>().First(static stage => stage.RestoreLimit > 0),
                        null
                    )
            ),
            new("EXPAND", static () => Expand(currentCount: 200)),
            new("EXPAND_FULL", static () => Expand(currentCount: 1100)),
            new("LACK", static () => ZVCPopupItemLack.Instance!.OpenItemMiscLackPopup(Item.ID, Much)),
            new("LACK_AD", static () => OfferFilm(isLeft: true)),
            new("LACK_AD_OVER", static () => OfferFilm(isLeft: false)),
            new("BADGE", static () => ZVCPopupGuildBadgeSetting.Instance!.Open(static _ => { }, 0)),
        ];

    /// <summary>Its buttons are there only where somebody shows advertisements.</summary>
    static void OfferFilm(bool isLeft)
    {
        var popup = ZVCPopupItemLack.Instance!;
        // The popup is opened before its buttons are touched, so that what is set below comes
        // after its own setup.
        popup.OpenItemLackAdRewardPopup(ZVMMain.IMI_ZERODUZE, null);
        popup.m_AdButtons.Object.Show();
        // Exactly one of the two buttons is active: m_btnAdOn while isLeft is true, m_btnAdOff
        // otherwise.
        popup.m_AdButtons.m_btnAdOn.Object.SetActive(isLeft);
        popup.m_AdButtons.m_btnAdOff.Object.SetActive(!isLeft);
        popup.m_AdButtons.m_lbAdLeftCount.Text = "(2/3)";
    }

    /// <summary>
    /// Gives the USE_COUNT page a single item of the id that it also passes as a number.
    /// </summary>
    static SlotData Box(int id) => SlotData.MakeMiscItemData(id, 1);

    /// <summary>
    /// One item, one unit and one piece of equipment, so the list shows three kinds of slot data.
    /// The list is new at each call, while Item is the shared instance.
    /// </summary>
    static List<SlotData> Things() => [Item, SlotData.MakeUnitData(Unit("SUNA")), SlotData.MakeEquipData(51103, 0)];

    /// <summary>
    /// The callers change only the current count, which stands beside the fixed 1100: with 200
    /// there are 900 left to add, with 1100 there are none.
    /// </summary>
    static void Expand(int currentCount) =>
        ZVCPopupInventoryAdd.Instance!.Open(
            Text("SI_DP_INVENTORY_UNIT"),
            ZVCUtilString.GetExpandDesc(ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT, true),
            new(ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT, 5, 1100, currentCount),
            100,
            ZVMMain.IMI_QUARTZ,
            null
        );
}
