/*
 * Opens item and payment popups directly with made-up arguments, so that a road needs no way
 * through the game to see them. Where a popup asks something, its callback goes to Say, which puts
 * the answer into the ticker. LeaveResults clears reward screens away. NotePower and
 * ExpectMorePower work as a pair through notedPower: the first stores a number, the second waits
 * for a higher one.
 */
namespace Veltrane.Roads;

/// <summary>Opens the popups about items and costs without the screens that lead to them.</summary>
public static class ItemSteps
{
    static int notedPower;

    [Step("opens the popup that explains an item")]
    public static void ShowItem(this Road road, int item) => ZVCPopupItemBox.Instance!.OpenItemBox(item);

    /// <summary>
    /// The name must be spelled as in ZVM_ERROR_CODE, since Enum.Parse throws on one it does not
    /// know.
    /// </summary>
    [Step("offers more room as a full inventory does: NEC_FAIL_ARMY_FULL, NEC_FAIL_EQUIP_ITEM_FULL, ...")]
    public static void OfferRoom(this Road road, string error) => ZVCUtil.OnExpandInventoryPopup(Enum.Parse<ZVM_ERROR_CODE>(error));

    [Step("asks whether to pay so many of an item; the ticker says Paid if that is agreed and possible")]
    public static void AskToPay(this Road road, int item, int count) =>
        ZVCPopupResourceConfirmBox.Instance!.OpenWithLeftCount(
            Proofs.Own("Payment"),
            Proofs.Own("Pay for this?"),
            item,
            count,
            2,
            3,
            () => Say("Paid")
        );

    [Step("asks how many of an item to use, and says the answer")]
    public static void AskHowMany(this Road road, int item) =>
        ZVCPopupMiscUseCount.Instance!.Open(
            default,
            item,
            ZVCUISlot.SlotData.MakeMiscItemData(item, 1),
            (_, count) => Say($"Used {count}")
        );

    [Step("asks for up to 7 of 10 deliveries of an item, and says the answer")]
    public static void AskToDeliver(this Road road, int item) =>
        ZVCPopupItemSlider.Instance!.Open(
            Proofs.Own("Delivery"),
            Proofs.Own("How many go out?"),
            ZVCUISlot.SlotData.MakeMiscItemData(item, 2),
            1,
            7,
            10,
            true,
            count => Say($"Delivered {count}")
        );

    [Step("clicks through the screens that show a reward")]
    public static void LeaveResults(this Road road)
    {
        road.Until(static () => IsShowingReward, "a reward");
        // Bounded, so that a screen that ignores Escape cannot hold the road forever: after 40
        // presses the step returns.
        for (var clicks = 0; clicks < 40 && IsShowingReward; clicks++)
        {
            road.Press(Key.Escape);
            road.Frames(0.5f);
        }
    }

    static bool IsShowingReward => ZVCUIResult.IsInstanceOpen || ZVCUIGameResultGetUnit.IsInstanceOpen;

    static void Say(string text) => ZVCPopupMessageManager.AddPopupMessage(Proofs.Own(text));

    [Step("notes the power of the player's strongest unit of a kind: ZVM_UNIT_MAREN")]
    public static void NotePower(this Road road, string unit) => notedPower = road.PowerOf(unit);

    /// <summary>
    /// Strictly more is needed: after a noted 1200, 1200 goes on waiting and 1201 passes. It is
    /// then looked for with group separators, as 1,201 in an English culture.
    /// </summary>
    [Step("expects that power to have risen, and to stand on the screen")]
    public static void ExpectMorePower(this Road road, string unit)
    {
        road.Until(() => road.PowerOf(unit) > notedPower, $"more power than {notedPower}");
        road.Expect($"{road.PowerOf(unit):N0}");
    }

    /// <summary>
    /// Takes the highest power among the units whose template has this ID. Max throws on an empty
    /// sequence, so the player must own at least one.
    /// </summary>
    static int PowerOf(this Road road, string unit) =>
        road
            .User.m_ArmyData.m_dicMyUnit.Values.Where(one => ZVMUnitManager.GetUnitTempletBase(one)?.m_UnitStrID == unit)
            .Max(one => one.CalculateOperationPower(road.User.m_InventoryData));
}
