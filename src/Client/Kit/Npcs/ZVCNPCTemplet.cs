namespace Veltrane.Client;

/// <summary>A line that somebody in a facility says about something that the player does.</summary>
public sealed class ZVCNPCTemplet
{
    public NPC_ACTION_TYPE m_ActionType;

    /// <summary>Seconds in which nothing more is said about this action.</summary>
    public float m_ActionCoolTime;

    public string m_AnimationName = "";
    public string m_VoiceFileName = "";
    public NPC_CONDITION m_ConditionType;
    public int m_ConditionValue;
    public int m_Volume = 1;
    public string m_Text = "";

    public bool IsAvailable =>
        m_ConditionType != NPC_CONDITION.TOTAL_PAY || ZVCScenManager.CurrentUserData()?.m_ShopData.GetTotalPayment() >= m_ConditionValue;

    public bool LoadLUA(ZVMLua lua)
    {
        lua.GetData("m_ActionCoolTime", ref m_ActionCoolTime);
        lua.GetData("m_AnimationName", ref m_AnimationName);
        lua.GetData("m_VoiceFileName", ref m_VoiceFileName);
        lua.GetDataEnum("m_ConditionType", out m_ConditionType);
        lua.GetData("m_ConditionValue", ref m_ConditionValue);
        lua.GetData("m_Volume", ref m_Volume);
        lua.GetData("m_Text", ref m_Text);
        return lua.GetDataEnum("m_ActionType", out m_ActionType);
    }
}
