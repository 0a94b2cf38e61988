namespace Veltrane.Client;

// A trim run can be begun anew from its result, a few times a season.
public sealed partial class ZVCUIResult
{
    public ZVCUIResultSubUITrim m_uiTrim = null!;
    public ZVCUIComStateButton m_csbtnTrimRetry = null!;

    /// <summary>A run that was not given back can be asked for again.</summary>
    public void OnTrimRetryAck()
    {
        SetPause(false);
        m_csbtnTrimRetry.SetLock(false);
        var isStillRunning = ZVCTrimManager.TrimModeState is not null;
        m_csbtnTrimRetry.Object.SetActive(isStillRunning);
        if (!isStillRunning)
        {
            Close();
        }
    }

    /// <summary>An answer that was lost with the connection would hold the screen for good.</summary>
    public void OnRejoined()
    {
        if (m_csbtnTrimRetry.GetButtonState() == ZVCUIComStateButtonBase.ButtonState.Locked)
        {
            OnTrimRetryAck();
        }
    }

    void ShowTrim(BattleResultData data)
    {
        m_uiTrim.SetData(data);
        m_csbtnTrimRetry.Object.SetActive(data.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_TRIM);
        m_csbtnTrimRetry.SetLock(false);
    }

    void OnTrimRetry()
    {
        SetPause(true);
        var retries = User.TrimData.TrimIntervalData.trimRetryCount;
        if (retries < 1)
        {
            Prompts.Tell("SI_PF_TRIM_DUNGEON_RESULT_RESET_NO_COUNT", () => SetPause(false));
            return;
        }

        var question = ZVCStringTable.GetString("SI_PF_TRIM_DUNGEON_RESULT_RESET_COUNT_TEXT", retries);
        Prompts.AskText(question, AskForRetry, () => SetPause(false));
    }

    void AskForRetry()
    {
        if (ZVMTrimIntervalTemplet.Find(ZVCSynchronizedTime.ServiceTime) is null)
        {
            SetPause(false);
            return;
        }

        m_csbtnTrimRetry.SetLock(true);
        ZVCPacketSender.Send_ZVMPacket_TRIM_RETRY_REQ();
    }
}
