namespace Veltrane.Client;

/// <summary>What one object does in a race event: the runner, or something that stands in the way.</summary>
public sealed class ZVCEventRaceAnimationTemplet
{
    public RaceEventType m_RaceEventType;

    /// <summary>The scripted scene that the object plays.</summary>
    public string m_AnimationEventSetID = "";

    /// <summary>The parts of the track that the event takes.</summary>
    public int m_SlotCapacity;

    /// <summary>"bundle@asset" of a figure to put there; empty for the runner, whose row speaks for the event.</summary>
    public string m_TargetObjName = "";

    /// <summary>Where it stands, from the event's beginning (0) to its end (1).</summary>
    public float m_SpawnPosX;
    public float m_Size = 1;

    /// <summary>How often the event may happen to one runner, and between which points of the track it may begin.</summary>
    public int m_MaxCount;
    public int m_MinIndex;
    public int m_MaxIndex;

    public RaceEventType Key => m_RaceEventType;

    public bool IsRunner => m_TargetObjName.Length == 0;

    public static ZVCEventRaceAnimationTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVCEventRaceAnimationTemplet();
        if (
            !ZVMContentsVersionManager.CheckContentsVersion(lua)
            || !lua.GetData("m_RaceEventType", out row.m_RaceEventType)
            || !lua.GetData("m_AnimationEventSetID", ref row.m_AnimationEventSetID)
            || !lua.GetData("m_SlotCapacity", ref row.m_SlotCapacity)
        )
        {
            return null;
        }

        lua.GetData("m_TargetObjName", ref row.m_TargetObjName);
        lua.GetData("m_SpawnPosX", ref row.m_SpawnPosX);
        lua.GetData("m_Size", ref row.m_Size);
        lua.GetData("m_MaxCount", ref row.m_MaxCount);
        lua.GetData("m_MinIndex", ref row.m_MinIndex);
        lua.GetData("m_MaxIndex", ref row.m_MaxIndex);
        return row;
    }
}
