namespace Veltrane.Model;

/// <summary>Heal events that buffs share.</summary>
public static class ZVMCommonUnitEvent
{
    static Dictionary<string, ZVMEventHeal>? m_dicEventHeal;

    /// <summary>A text id that repeats raises an exception and keeps the events of before, emptied if the load is a reload.</summary>
    public static bool LoadFromLUA(string fileName, bool bReload)
    {
        if (bReload)
        {
            m_dicEventHeal?.Clear();
        }

        m_dicEventHeal = ZVMTempletLoader
            .LoadCommonPath("AB_SCRIPT", fileName, "m_dicEventHeal", ZVMEventHeal.LoadFromLUA)
            .ToDictionary(heal => heal.m_EventStrID);
        return true;
    }

    public static ZVMEventHeal? GetZVMEventHeal(string eventStrID)
    {
        if (m_dicEventHeal?.GetValueOrDefault(eventStrID) is { } heal)
        {
            return heal;
        }

        Log.Error($"ZVMCommonUnitEvent GetZVMEventHeal no m_EventStrID {eventStrID}");
        return null;
    }

    public static void Drop() => m_dicEventHeal = null;
}
