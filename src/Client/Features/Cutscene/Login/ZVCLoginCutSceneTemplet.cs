/*
 * Holds one row of the greeting table and decides whether today lies within its dates. LoadFromLUA
 * reads the row, and JoinIntervalTemplet later resolves the date id to an interval, which needs
 * the interval table to be loaded. IsInTime relies on that second step.
 */
namespace Veltrane.Client;

/// <summary>A cutscene that greets the player at home, once.</summary>
public sealed class ZVCLoginCutSceneTemplet : IZVMTemplet
{
    string dateStrId = "";

    public int m_Key;
    public string m_CutSceneStrID = "";
    public EventUnlockCond m_CondType;
    public string m_CondValue = "";

    public int Key => m_Key;

    /// <summary>
    /// Stays Invalid until the join, and Invalid means no date limit.
    /// </summary>
    public ZVMIntervalTemplet IntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool HasDateLimit => IntervalTemplet != ZVMIntervalTemplet.Invalid;

    /// <summary>Never for an interval that does not exist.</summary>
    public bool IsInTime =>
        !HasDateLimit
        || (
            IntervalTemplet != ZVMIntervalTemplet.Unuseable
            && ZVCSynchronizedTime.IsEventTime(ZVMTime.LocalToUTC(IntervalTemplet.StartDate), ZVMTime.LocalToUTC(IntervalTemplet.EndDate))
        );

    public static ZVCLoginCutSceneTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row for another content version is refused without a log, unlike one that lacks a
        // column.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCLoginCutSceneTemplet
        {
            m_CondType = lua.GetEnum("m_CondType", EventUnlockCond.None),
            m_CondValue = lua.GetText("m_CondValue"),
        };
        // These three columns are required; the condition above may be left out and then falls
        // back to None.
        if (
            lua.GetData("m_DateStrID", ref templet.dateStrId)
            && lua.GetData("m_Key", ref templet.m_Key)
            && lua.GetData("m_CutSceneStrID", ref templet.m_CutSceneStrID)
        )
        {
            return templet;
        }

        Log.Error("ZVCLoginCutSceneTemplet LoadFromLUA fail");
        return null;
    }

    public void JoinIntervalTemplet()
    {
        // An id that is not found becomes Unuseable rather than Invalid, since Invalid would let
        // the greeting play at any date.
        IntervalTemplet = ZVMIntervalTemplet.Find(dateStrId) ?? ZVMIntervalTemplet.Unuseable;
        if (IntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            Log.ErrorAndExit($"잘못된 interval id :{dateStrId}");
        }
        else if (IntervalTemplet.IsRepeatDate)
        {
            Log.ErrorAndExit($"[LoginCutscene:{Key}] 반복 기간설정 사용 불가. id:{dateStrId}");
        }
    }
}
