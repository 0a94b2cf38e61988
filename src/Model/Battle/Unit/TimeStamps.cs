namespace Veltrane.Model;

/// <summary>The one-time events that have happened on a clock, by their time.</summary>
static class TimeStamps
{
    /// <summary>True all through the frame of the first time, for events can share a time.</summary>
    public static bool IsFirstTime(this Dictionary<float, ZVMTimeStamp> stamps, float time, ZVMObjectPool pool)
    {
        if (stamps.TryGetValue(time, out var stamp))
            return !stamp.m_FramePass;
        stamps.Add(time, (ZVMTimeStamp)pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMTimeStamp)!);
        return true;
    }

    public static void EndFrame(this Dictionary<float, ZVMTimeStamp> stamps)
    {
        if (stamps.Count == 0)
            return;
        foreach (var stamp in stamps.Values)
            stamp.m_FramePass = true;
    }

    /// <summary>The clock starts again.</summary>
    public static void Drop(this Dictionary<float, ZVMTimeStamp> stamps, ZVMObjectPool pool)
    {
        if (stamps.Count == 0)
            return;
        foreach (var stamp in stamps.Values)
            pool.CloseObj(stamp);
        stamps.Clear();
    }
}
