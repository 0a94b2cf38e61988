using static Veltrane.Model.ZVMWorldMapManager;

namespace Veltrane.Client;

/// <summary>Marks the card of a unit that heads a branch on the world map.</summary>
public sealed class CityLeaderTag : Component
{
    public Image m_imgCityLeaderBG = null!;
    public Label m_lbCityLeader = null!;

    public void Show(WorldMapLeaderState state)
    {
        Object.SetActive(state != WorldMapLeaderState.None);
        if (state != WorldMapLeaderState.None)
        {
            var isHere = state == WorldMapLeaderState.CityLeader;
            m_imgCityLeaderBG.Color = isHere ? Palette.Info : Palette.Harm;
            m_lbCityLeader.Text = ZVCStringTable.GetString(isHere ? "SI_DP_WORLDMAP_CITY_LEADER" : "SI_DP_WORLDMAP_ANOTHER_CITY");
        }
    }
}
