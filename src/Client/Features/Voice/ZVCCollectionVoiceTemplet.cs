namespace Veltrane.Client;

/// <summary>A line of the list in which a unit's voice can be listened to.</summary>
public sealed class ZVCCollectionVoiceTemplet : IZVMTemplet
{
    public int IDX;
    public VOICE_TYPE m_VoiceType;
    public bool m_bVoiceCondLifetime;
    public string m_VoicePostID = "";
    public string m_VoiceButtonName = "";
    public ZVC_VOICE_TYPE m_VoiceCategory;

    public int Key => IDX;

    public string ButtonName => ZVCStringTable.GetString(m_VoiceButtonName);

    public static ZVCCollectionVoiceTemplet? Find(int key) => ZVMTempletContainer<ZVCCollectionVoiceTemplet>.Find(key);

    public static ZVCCollectionVoiceTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVCCollectionVoiceTemplet
        {
            m_VoiceType = lua.GetEnum("m_VoiceType", VOICE_TYPE.VT_NONE),
            m_bVoiceCondLifetime = lua.GetBoolean("m_bVoiceCondLifetime", false),
            m_VoicePostID = lua.GetText("m_VoicePostID"),
            m_VoiceButtonName = lua.GetText("m_VoiceButtonName"),
            m_VoiceCategory = lua.GetEnum("m_VoiceCategory", ZVC_VOICE_TYPE.ETC),
        };
        return lua.GetData("IDX", ref templet.IDX) ? templet : null;
    }
}
