namespace Veltrane.Model;

/// <summary>Something that a unit does to itself or, with a range, to others around it.</summary>
public abstract class ZVMRangeEvent : ZVMOneTimeEvent
{
    /// <summary>Distance along the lane; 0: the unit itself, and only it.</summary>
    public float m_fRange;

    public bool m_bMyTeam;
    public bool m_bEnemy;

    /// <summary>Share of HP from the one on, and below the other; 0: any.</summary>
    public float m_fMinTargetHP;
    public float m_fMaxTargetHP;

    protected enum Reach
    {
        Skips,
        Takes,
        Ends,
    }

    protected bool IsForOthers => !m_fRange.IsNearlyZero();

    protected bool HasFittingHP(ZVMUnit unit)
    {
        var rate = unit.GetHPRate();
        return rate >= m_fMinTargetHP && (m_fMaxTargetHP <= 0 || rate < m_fMaxTargetHP);
    }

    /// <summary>
    /// Asked for one unit after the other, nearest first. One out of range ends the search, and so does one whose HP
    /// do not fit: those behind it go without.
    /// </summary>
    protected Reach Reaches(ZVMGame game, ZVMUnit giver, float x, ZVMUnit unit)
    {
        if (
            unit.m_UnitDataGame.m_GameUnitUID == giver.m_UnitDataGame.m_GameUnitUID
            || unit.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_ENV
            || unit.m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE != ZVM_UNIT_PLAY_STATE.NUPS_PLAY
            || !(IsEnemy(game, giver, unit) ? m_bEnemy : m_bMyTeam)
        )
        {
            return Reach.Skips;
        }

        return Math.Abs(x - unit.m_UnitSyncData.m_PosX) <= m_fRange && HasFittingHP(unit) ? Reach.Takes : Reach.Ends;
    }

    protected static bool IsEnemy(ZVMGame game, ZVMUnit giver, ZVMUnit unit) =>
        game.IsEnemy(giver.m_UnitDataGame.m_ZVM_TEAM_TYPE, unit.m_UnitDataGame.m_ZVM_TEAM_TYPE);
}
