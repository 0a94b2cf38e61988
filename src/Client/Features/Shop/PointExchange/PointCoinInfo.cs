namespace Veltrane.Client;

/// <summary>How many points of one kind the player has. A press on its picture says what they are.</summary>
public sealed class PointCoinInfo : Component
{
    int itemId;

    public Image pointCoinImage = null!;
    public Label pointCountText = null!;
    public Label? pointNameText;
    public ZVCUIComStateButton? imageButton;

    /// <param name="pointItemId">0 hides it.</param>
    public void Init(int pointItemId)
    {
        var item = ZVMItemMiscTemplet.Find(itemId = pointItemId);
        Object.SetActive(item is not null);
        if (item is not null)
        {
            pointCoinImage.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemId);
            pointNameText?.Text = item.GetItemName();
        }
        else if (itemId != 0)
        {
            Log.Debug($"PointExchange PointItem (Id: {itemId}) is not exist");
        }
    }

    public void SetCount() => pointCountText.Text = $"{Holdings.Count(itemId):N0}";

    protected override void OnFirstFrame() => imageButton?.PointerDown.Add(OnImageDown);

    void OnImageDown(PointerEventData press) =>
        ZVCUITooltip.Instance?.Open(ZVCUISlot.SlotData.MakeMiscItemData(itemId, Holdings.Count(itemId)), press.Position);
}
