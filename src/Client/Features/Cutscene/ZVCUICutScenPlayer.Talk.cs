using static Veltrane.Client.ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO;
using static Veltrane.Client.ZVCUICutScenTalkBoxMgr;

namespace Veltrane.Client;

public sealed partial class ZVCUICutScenPlayer
{
    const float DEFAULT_ADD_WAIT_TIME_FOR_AUTO = 1;
    const float m_ADD_WAIT_TIME_PER_ONE_WORD_BY_LONG_TALK_FOR_AUTO = 0.02f;
    const int LONG_TALK_CHECK_WORD_COUNT = 10;
    const float MAX_ADD_WAIT_TIME_FOR_LONG_TALK = 3;

    readonly ZVCTextChunk m_ZVCTextChunk = new();
    readonly List<string> m_lstLog = [];
    TalkBoxType m_CutScenTalkBoxMgrType;

    static ZVCGameOptionData? Options => ZVCScenManager.GetScenManager()?.GetGameOptionData();

    ZVCUICutScenTalkBoxMgr m_ZVCUICutScenTalkBoxMgr =>
        m_CutScenTalkBoxMgrType switch
        {
            TalkBoxType.JapanNeeds => m_LeftTalkBox,
            TalkBoxType.CenterText => m_CenterTalkBox,
            _ => m_DefaultTalkBox,
        };

    static string NameOf(ZVCCutScenCharTemplet? character, string nickname) =>
        character?.m_CharStr.Replace(ZVCCutScenManager.USER_NICKNAME, nickname, StringComparison.Ordinal) ?? "";

    static string Nickname => ZVCScenManager.CurrentUserData()?.m_UserNickName ?? "TESTCUT";

    void ApplyTalk(ZVCCutTemplet cut, ZVCCutScenCharTemplet? character)
    {
        var type =
            cut.m_Talk.Length == 0 ? m_CutScenTalkBoxMgrType
            : cut.m_bTalkCenterFadeIn || cut.m_bTalkCenterFadeOut ? TalkBoxType.CenterText
            : Options is { UseLeftAlignTalkBox: true } ? TalkBoxType.JapanNeeds
            : TalkBoxType.Default;
        if (cut.m_CloseTalkBox || type != m_CutScenTalkBoxMgrType || (cut.m_Talk.Length == 0 && !m_ZVCUICutScenUnitMgr.IsExistUnitInScen()))
        {
            m_ZVCUICutScenTalkBoxMgr.Close();
        }

        m_CutScenTalkBoxMgrType = type;
        if (cut.m_Talk.Length == 0)
        {
            m_ZVCUICutScenTalkBoxMgr.ClearTalk();
            return;
        }

        var name = NameOf(character, ZVCUITypeWriter.ReplaceNameString(Nickname, bBlock: true));
        m_ZVCUICutScenTalkBoxMgr.Open(name, cut.m_Talk, cut.m_fTalkTime, cut.m_bWaitClick, cut.m_bTalkAppend);
        if (cut.m_bTalkCenterFadeIn)
        {
            m_CenterTalkBox.StartFadeIn(cut.m_bTalkCenterFadeTime);
        }
        else if (cut.m_bTalkCenterFadeOut)
        {
            m_CenterTalkBox.FadeOutBooking(cut.m_bTalkCenterFadeTime);
        }

        m_cZVCUICutState.m_bTalk = true;
        if (IsAuto)
        {
            m_cZVCUICutState.m_fWaitTime += m_cZVCUICutState.m_fAddWaitTimeForAuto = ReadingSeconds(cut.m_Talk);
        }
    }

    float ReadingSeconds(string talk)
    {
        var pace = Options?.CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO switch
        {
            FAST => ZVCClientConst.NextTalkChangeSpeedWhenAuto_Fast,
            NORMAL => ZVCClientConst.NextTalkChangeSpeedWhenAuto_Normal,
            SLOW => ZVCClientConst.NextTalkChangeSpeedWhenAuto_Slow,
            _ => 1,
        };
        m_ZVCTextChunk.TextAnalyze(talk);
        var letters = m_ZVCTextChunk.GetPureTextCount() - LONG_TALK_CHECK_WORD_COUNT;
        var extra = m_ADD_WAIT_TIME_PER_ONE_WORD_BY_LONG_TALK_FOR_AUTO * pace * letters;
        return DEFAULT_ADD_WAIT_TIME_FOR_AUTO + Math.Clamp(extra, 0, MAX_ADD_WAIT_TIME_FOR_LONG_TALK);
    }

    void AddLog(ZVCCutTemplet cut, ZVCCutScenCharTemplet? character)
    {
        if (Array.Find([cut.m_Talk, cut.m_SubTitle, cut.m_Title], static text => text.Length > 0) is not { } line)
        {
            return;
        }

        if (cut.m_bTalkAppend && m_lstLog.Count > 0)
        {
            m_lstLog[^1] += " " + line;
        }
        else
        {
            m_lstLog.Add(cut.m_CharStrID.Length > 0 ? $"{NameOf(character, Nickname)} : {line}" : line);
        }
    }
}
