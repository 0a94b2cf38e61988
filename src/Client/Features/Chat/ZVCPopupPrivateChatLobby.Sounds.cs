namespace Veltrane.Client;

// A lively conversation would otherwise ring without end.
public sealed partial class ZVCPopupPrivateChatLobby
{
    static readonly TimeSpan m_AlarmCooltimeSecond = TimeSpan.FromSeconds(30);

    DateTime m_LastAlarmTime;
    DateTime m_MyMessageAlarmTime;

    void CheckAlarmSound(long userUid, bool bIsMyMessage)
    {
        var now = ServiceTime.Recent;
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { UseChatNotifySound: true })
        {
            return;
        }

        if (bIsMyMessage)
        {
            if (now - m_MyMessageAlarmTime >= m_AlarmCooltimeSecond)
            {
                m_MyMessageAlarmTime = now;
                ZVCSoundManager.PlaySound("FX_UI_CHAT_SEND", 1, 0, 0);
            }
        }
        else if (now - m_LastAlarmTime >= m_AlarmCooltimeSecond && (!IsTalking || m_Chat.GetChannelUid == userUid))
        {
            m_LastAlarmTime = now;
            ZVCSoundManager.PlaySound(IsTalking ? "FX_UI_CHAT_RECEIVE" : "FX_UI_CHAT_MAIN_ALARM", 1, 0, 0);
        }
    }
}
