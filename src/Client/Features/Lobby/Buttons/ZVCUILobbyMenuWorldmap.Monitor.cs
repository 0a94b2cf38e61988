/*
 * Fills the mission rows of the world map button from the finished count and the sorted end times
 * that the class keeps. GetCompleteTick maps a row to its content, SetTimeUI decides for each row
 * whether it shows and in which colours, and UpdateTimeUI rewrites only the remaining times.
 * SetTimeUI is needed when the number of finished or running missions changes, because
 * UpdateTimeUI neither hides rows nor recolours them.
 */
namespace Veltrane.Client;

// For a layout with a row for each mission: first how many are done, then the time that each other one needs.
public sealed partial class ZVCUILobbyMenuWorldmap
{
    const long CompletedRow = -1;

    public List<WorldmapMissionMoniter> m_lstWorldMapMissionMoniter = [];
    public SceneObject? m_objHasMissionComplete;
    public Color m_colCompletedBG = Palette.Accent;
    public Color m_colCompletedText = Palette.Ink;
    public Color m_colProgressBG = Palette.Inner;
    public Color m_colProgressText = Palette.Text;

    /// <summary>When the row's mission ends, in UTC ticks; -1 for the row of those that are done, 0 for an empty one.</summary>
    public long GetCompleteTick(int slotIndex)
    {
        // Any finished mission takes row 0 for the count and pushes the rest down by one. With 2
        // finished and end times 500 and 900, rows 0 to 3 give -1, 500, 900 and 0; with none
        // finished, rows 0 to 2 give 500, 900 and 0.
        var entry = m_iCompleteMissionCount > 0 ? slotIndex - 1 : slotIndex;
        return entry < 0 ? CompletedRow : m_lstCompleteTime.ElementAtOrDefault(entry);
    }

    public void SetTimeUI()
    {
        ZVCUtil.SetGameobjectActive(m_objHasMissionComplete, m_iCompleteMissionCount > 0);
        ZVCUtil.SetGameobjectActive(m_objRedDot, m_iCompleteMissionCount > 0);
        foreach (var (index, row) in m_lstWorldMapMissionMoniter.Index())
        {
            var tick = GetCompleteTick(index);
            row.SetActive(tick != 0);
            if (tick == CompletedRow)
            {
                row.SetColor(m_colCompletedBG, m_colCompletedText);
                row.SetCompletedText(m_iCompleteMissionCount);
            }
            else
            {
                row.SetColor(m_colProgressBG, m_colProgressText);
            }
        }

        UpdateTimeUI();
    }

    public void UpdateTimeUI()
    {
        foreach (var (index, row) in m_lstWorldMapMissionMoniter.Index())
        {
            // Leaves out both -1 and 0, so the finished row keeps its count text.
            if (GetCompleteTick(index) is > 0 and var tick)
            {
                row.UpdateTime(tick);
            }
        }
    }

    [LayoutRecord]
    public sealed class WorldmapMissionMoniter
    {
        public SceneObject? m_objRoot;
        public Image? m_imgBG;
        public Label? m_lbText;

        public void SetColor(Color background, Color text)
        {
            m_imgBG?.Color = background;
            m_lbText?.Color = text;
        }

        public void SetCompletedText(int count)
        {
            SetActive(true);
            m_lbText?.Text = $"{ZVCStringTable.GetString("SI_DP_MISSION_COMPLETE")} {count}";
        }

        public void SetActive(bool value) => m_objRoot?.SetActive(value);

        public void UpdateTime(long completeTick) => m_lbText?.Text = ZVCSynchronizedTime.GetTimeLeftString(completeTick);
    }
}
