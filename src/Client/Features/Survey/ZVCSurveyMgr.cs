namespace Veltrane.Client;

/// <summary>The questionnaires that the server has announced.</summary>
public sealed class ZVCSurveyMgr
{
    readonly SortedDictionary<long, SurveyInfo> m_lstSurveyInfo = [];

    public static bool CheckAvailableSurvey(SurveyInfo survey) =>
        ZVCScenManager.CurrentUserData()?.m_UserLevel >= survey.userLevel
        && ZVCSynchronizedTime.IsEventTime(survey.startDate, survey.endDate);

    public void UpdaterOrAdd(SurveyInfo survey) => m_lstSurveyInfo[survey.surveyId] = survey;

    public void Delete(long surveyID) => m_lstSurveyInfo.Remove(surveyID);

    public void Clear() => m_lstSurveyInfo.Clear();

    public bool CheckAvailableSurvey() => m_lstSurveyInfo.Values.Any(CheckAvailableSurvey);

    /// <summary>The lowest id, open or not; -1 for none.</summary>
    public long GetCurrSurveyID() => m_lstSurveyInfo.Keys.FirstOrDefault(-1);
}
