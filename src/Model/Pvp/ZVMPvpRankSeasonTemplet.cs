namespace Veltrane.Model;

/// <summary>A season of ranked battles, or of those against absent players.</summary>
public sealed class ZVMPvpRankSeasonTemplet : PvpSeason, IZVMTempletEx
{
    public int SeasonID => Key;

    public int RankGroup => RankGroupId;

    /// <summary>UTC.</summary>
    public DateTime StartDate => StartDateUTC;

    /// <summary>UTC.</summary>
    public DateTime EndDate => EndDateUTC;

    public static ZVMPvpRankSeasonTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMPvpRankSeasonTemplet>(lua);

    public void Join() => JoinBattleCondition("PvpSeasonTemplet");

    public void PostJoin() => JoinIntervalTemplet("PvpSeasonTemplet");
}
