namespace Veltrane.Client;

/// <summary>One timed step of a small scripted scene, such as a character who walks to a chair and sits down.</summary>
public sealed class ZVCAnimationEventTemplet
{
    /// <summary>The scene that the row belongs to.</summary>
    public string m_AniEventStrID = "";

    /// <summary>Seconds.</summary>
    public float m_StartTime;
    public AnimationEventType m_AniEventType;
    public string m_StrValue = "";
    public float m_FloatValue;
    public bool m_BoolValue;
    public float m_FloatValue2;

    public string Key => m_AniEventStrID;

    public static ZVCAnimationEventTemplet? LoadFromLua(ZVMLua cZVMLua)
    {
        var row = new ZVCAnimationEventTemplet();
        if (
            !ZVMContentsVersionManager.CheckContentsVersion(cZVMLua)
            || !cZVMLua.GetData("m_AniEventStrID", ref row.m_AniEventStrID)
            || !cZVMLua.GetData("m_StartTime", ref row.m_StartTime)
            || !cZVMLua.GetData("m_AniEventType", out row.m_AniEventType)
        )
        {
            return null;
        }

        cZVMLua.GetData("m_StrValue", ref row.m_StrValue);
        cZVMLua.GetData("m_FloatValue", ref row.m_FloatValue);
        cZVMLua.GetData("m_BoolValue", ref row.m_BoolValue);
        cZVMLua.GetData("m_FloatValue2", ref row.m_FloatValue2);
        return row;
    }
}
