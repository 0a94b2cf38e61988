namespace Veltrane.Client;

/// <summary>One place where an item can be had, and the way there.</summary>
public sealed class ZVCUIComItemDropInfoSlot : Component
{
    ItemSourceText source = ItemSourceText.None;

    public Label m_lbDropStage = null!;
    public Label m_lbDropInfoDesc = null!;
    public ZVCUIComStateButton m_csbtnMove = null!;

    public void SetData(ItemDropInfo? info)
    {
        source = ItemSourceText.Of(info);
        m_lbDropStage.Text = source.Place;
        m_lbDropInfoDesc.Text = source.Detail;
    }

    protected override void OnCreated() => ZVCUtil.SetBindFunction(m_csbtnMove, OnClickMove);

    void OnClickMove()
    {
        if (source.LockMessage.Length > 0)
        {
            ZVCPopupMessageManager.AddPopupMessage(source.LockMessage);
        }
        else if (source.Move is { } move)
        {
            // The way may lead only to another tab of the shop below, which this popup would cover.
            ZVCUIManager.FindRootUIBase(Object)?.Close();
            move();
        }
    }
}
