namespace Veltrane.Client;

// The piece that the player is placing: a new one, or one that stood in the room.
public sealed partial class ZVCOfficeBuilding
{
    /// <summary>Opacity of all others meanwhile.</summary>
    public float m_fSelectFunitureAlpha = 0.5f;

    /// <summary>What the piece glows in while its place is good, and the seconds of one leg of it.</summary>
    public Color m_colSelectFuniture;
    public float m_fSelectFunitureLoopTime;

    ZVCOfficeFuniture? m_funSelection;

    public ZVCOfficeFunitureData? m_SelectedFunitureData { get; private set; }

    /// <summary>While moving: the room's own record of the piece.</summary>
    ZVCOfficeFunitureData? m_FunitureDataBeforeMove;

    public bool HasSelection => m_SelectedFunitureData?.Templet is not null && m_funSelection is not null;

    public void ClearSelection()
    {
        (m_SelectedFunitureData, m_FunitureDataBeforeMove) = (null, null);
        foreach (var floor in OfficeFloors)
        {
            floor.ShowSelectionTile(false);
        }

        m_funSelection?.CleanUp();
        m_funSelection = null;
        SetAllFunitureAlpha(false, -1);
    }

    void SetAllFunitureAlpha(bool value, long excludeUID)
    {
        foreach (var (uid, piece) in m_dicFuniture)
        {
            piece.SetAlpha(value && uid != excludeUID ? m_fSelectFunitureAlpha : 1);
        }
    }
}
