namespace Veltrane.Model;

/// <summary>A tier of ranked battles and of those against absent players.</summary>
public sealed class ZVMPvpRankTemplet : PvpTier
{
    int rankGroup;
    int leagueDemotePoint;

    public int RankGroup => rankGroup;

    /// <summary>The most that a player of this tier takes into the next season.</summary>
    public int LeagueDemotePoint => leagueDemotePoint;

    public int BlindQuestionMark { get; private set; }

    public static bool CompareHighScore(ZVMPvpRankTemplet left, ZVMPvpRankTemplet right) =>
        left.LeagueTierIcon == LEAGUE_TIER_ICON.LTI_CHALLENGER && right.LeagueTierIcon == LEAGUE_TIER_ICON.LTI_CHALLENGER;

    public bool LoadFromLUA(ZVMLua lua)
    {
        BlindQuestionMark = lua.GetInt32("m_BlindQuestionMark", 0);
        return lua.GetData("m_RankGroup", ref rankGroup) & ReadTier(lua) & lua.GetData("LeagueDemotePoint", ref leagueDemotePoint);
    }
}
