namespace Veltrane.Client;

/// <summary>Plays the attempts of a training one after another; the player confirms each.</summary>
[ScreenLayout("ab_ui_zvm_ui_operator_info", "ZVM_UI_OPERATOR_INFO_POPUP_SKILL_RESULT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCOperatorInfoPopupSkillResult : Popup<ZVCOperatorInfoPopupSkillResult>
{
    const float VoiceDelay = 0.3f;

    Queue<TrainingResult> m_lstEvent = [];
    ZVMOperator? m_Operator;
    bool m_bPlaySkillUpVoice;
    bool m_bClickBlock;

    public ZVCUIComStateButton m_Confirm = null!;
    public SceneObject m_Success = null!;
    public SceneObject m_Fail = null!;
    public ZVCUIOperatorSkill m_OriginalSkill = null!;
    public ZVCUIOperatorSkill m_UpgradeSkill = null!;
    public ZVCUIOperatorSkill m_FailedSkill = null!;
    public Label m_lbResult = null!;
    public Animator m_Ani = null!;

    public enum RESULT_EVENT_TYPE
    {
        NONE,
        MAIN_SKILL_UP_OK,
        MAIN_SKILL_UP_FAIL,
        SUB_SKILL_UP_OK,
        SUB_SKILL_UP_FAIL,
        SUB_SKILL_TRANSFER_OK,
        SUB_SKILL_TRANSFER_FAIL,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_PF_OPERATOR_SKILL_RESULT_TITLE");

    public void Open(long targetUID, IEnumerable<TrainingResult> results)
    {
        (m_Operator, m_lstEvent, m_bPlaySkillUpVoice) = (ZVCOperatorUtil.GetOperatorData(targetUID), new(results), false);
        if (m_Operator is not null)
        {
            UIOpened();
            ShowNext();
        }
    }

    public override void CloseInternal()
    {
        CancelCalls();
        base.CloseInternal();
    }

    protected override void InitUI() => Bind(m_Confirm, OnPlayOutro, HotkeyEventType.Confirm);

    static string TextKeyOf(RESULT_EVENT_TYPE type) =>
        type switch
        {
            RESULT_EVENT_TYPE.MAIN_SKILL_UP_OK => "SI_PF_OPERATOR_MAIN_SKILL_SUCCESS",
            RESULT_EVENT_TYPE.MAIN_SKILL_UP_FAIL => "SI_PF_OPERATOR_MAIN_SKILL_FAIL",
            RESULT_EVENT_TYPE.SUB_SKILL_UP_OK => "SI_PF_OPERATOR_PASSIVE_SKILL_SUCCESS",
            RESULT_EVENT_TYPE.SUB_SKILL_UP_FAIL => "SI_PF_OPERATOR_PASSIVE_SKILL_FAIL",
            RESULT_EVENT_TYPE.SUB_SKILL_TRANSFER_OK => "SI_PF_OPERATOR_PASSIVE_SKILL_IMPLANT_SUCCESS",
            _ => "SI_PF_OPERATOR_PASSIVE_SKILL_IMPLANT_FAIL",
        };

    void ShowNext()
    {
        if (!m_lstEvent.TryDequeue(out var result))
        {
            Close();
            return;
        }

        m_Success.SetActive(result.IsSuccess);
        m_Fail.SetActive(!result.IsSuccess);
        m_OriginalSkill.SetData(result.Before);
        m_UpgradeSkill.SetData(result.After);
        m_FailedSkill.SetData(result.After);
        m_lbResult.Text = ZVCStringTable.GetString(TextKeyOf(result.Type));
        var success = result.Type == RESULT_EVENT_TYPE.SUB_SKILL_TRANSFER_OK ? "Implant" : "Success";
        Play(result.IsSuccess ? success : "Fail", null);
        if (result.IsSuccess && !m_bPlaySkillUpVoice)
        {
            m_bPlaySkillUpVoice = true;
            CallLater(() => ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_SKILL, m_Operator), VoiceDelay);
        }
    }

    void OnPlayOutro()
    {
        if (!m_bClickBlock)
        {
            Play("Outro", ShowNext);
        }
    }

    void Play(string state, Action? then)
    {
        m_bClickBlock = true;
        m_Ani.Play(state);
        CallLater(
            () =>
            {
                m_bClickBlock = false;
                then?.Invoke();
            },
            m_Ani.FindClip(state)?.Length ?? 0
        );
    }
}
