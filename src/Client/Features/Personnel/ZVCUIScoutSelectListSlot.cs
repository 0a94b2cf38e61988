namespace Veltrane.Client;

/// <summary>A unit that can be scouted, above the count of its pieces.</summary>
public sealed class ZVCUIScoutSelectListSlot : Component
{
    public ZVCUIUnitSelectListSlot m_UnitSlot = null!;
    public SceneObject m_objReddot = null!;
    public SceneObject m_objNotOwned = null!;
    public SceneObject m_objSelected = null!;
    public SceneObject m_objReady = null!;
    public Label m_lbCount = null!;
    public Slider m_sliderCount = null!;

    public void SetData(ZVMPieceTemplet piece, ZVMUnitData fakeUnit, bool bSelected, Action<ZVMPieceTemplet> onSelect)
    {
        m_UnitSlot.SetDataForCollection(fakeUnit, ZVMDeckIndex.None, (_, _, _, _, _) => onSelect(piece), bEnable: true);
        // Hidden after the slot has been filled, so that filling it cannot bring them back; a slot
        // may lack any of the three.
        m_UnitSlot.m_comStarRank?.Object.Hide();
        m_UnitSlot.m_objUnitAchievement?.Hide();
        m_UnitSlot.m_objRedDot?.Hide();

        var progress = PieceCount.Of(piece);
        m_objSelected.SetActive(bSelected);
        m_lbCount.Text = progress.Text;
        m_sliderCount.Value = progress.Ratio;
        m_objReady.SetActive(progress.IsReady);
        m_objNotOwned.SetActive(!progress.IsCollected);
        // Asked anew at each drawing, so the dot disappears on the redraw after the piece has been
        // looked at.
        m_objReddot.SetActive(ZVCUIScout.IsReddotNeeded(ZVCScenManager.CurrentUserData(), piece.m_PieceId));
    }
}
