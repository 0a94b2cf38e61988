namespace Veltrane.Model;

public static partial class ZVMWorldMapManager
{
    public enum WorldMapLeaderState
    {
        None,
        CityLeader,

        /// <summary>Of another city than the one asked about.</summary>
        CityLeaderOther,
    }
}
