/*
 * Shows a piece's icon and progress, and opens the item's tooltip where the pointer goes down.
 */
namespace Veltrane.Client;

/// <summary>A unit's piece, with how many of those needed are held.</summary>
public sealed class ZVCUIScoutUnitPiece : Component, IPointerDown
{
    /// <summary>
    /// Kept for OnPointerDown; 0 until SetData has run.
    /// </summary>
    int m_miscItemID;

    public Image m_imgIcon = null!;
    public Label m_lbCount = null!;
    public Slider m_sliderCount = null!;

    public void SetData(ZVMPieceTemplet piece)
    {
        var progress = PieceCount.Of(piece);
        // A piece's ID is also its item ID, so it serves the icon and the tooltip.
        m_miscItemID = piece.m_PieceId;
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(m_miscItemID);
        m_lbCount.Text = progress.Text;
        m_sliderCount.Value = progress.Ratio;
    }

    public void OnPointerDown(PointerEventData eventData) =>
        ZVCUITooltip.Instance?.Open(ZVCUISlot.SlotData.MakeMiscItemData(m_miscItemID, 1), eventData.Position);
}
