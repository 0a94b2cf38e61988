/*
 * Finds the player's row for a level and foretells level and remaining experience after a gain.
 * Both public forecasts run Gain, which works on copies of the numbers and leaves the user data as
 * it is.
 */
namespace Veltrane.Model;

/// <summary>Levels and what is left of the experience after a gain.</summary>
public static partial class ZVCExpManager
{
    public static ZVMUserExpTemplet? GetUserExpTemplet(ZVMUserData? cUserData)
    {
        if (cUserData is not null)
        {
            return ZVMUserExpTemplet.Find(cUserData.m_UserLevel);
        }

        Log.Error("ZVMExpManager : UserData Null");
        return null;
    }

    public static int GetFutureUserLevel(ZVMUserData? cUserData, int plusEXP) => cUserData is null ? 0 : Gain(cUserData, plusEXP).Level;

    public static int GetFutureUserRemainEXP(ZVMUserData? cUserData, int plusEXP) => cUserData is null ? 0 : Gain(cUserData, plusEXP).Exp;

    /// <summary>The last level, which needs nothing, keeps no experience.</summary>
    static (int Level, int Exp) Gain(ZVMUserData user, int plusExp)
    {
        var level = user.m_UserLevel;
        var exp = user.m_lUserLevelEXP + plusExp;
        // Each pass pays for one level: 250 at level 1, with requirements of 100 and 200, ends at
        // level 2 with 150. A missing row ends the loop like a requirement of 0.
        while (ZVMUserExpTemplet.Find(level) is { m_lExpRequired: > 0 } row)
        {
            if (exp < row.m_lExpRequired)
            {
                return (level, exp);
            }

            exp -= row.m_lExpRequired;
            level++;
        }

        return (level, 0);
    }
}
