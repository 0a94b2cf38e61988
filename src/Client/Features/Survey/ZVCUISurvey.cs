namespace Veltrane.Client;

/// <summary>The lobby's way to a questionnaire, there while one is open to the player.</summary>
public sealed class ZVCUISurvey
{
    readonly SceneObject m_objRoot;
    readonly FrameTimer everySecond = new();

    public ZVCUISurvey(SceneObject root)
    {
        m_objRoot = root;
        ZVCUtil.SetBindFunction(root.GetComponent<ZVCUIComStateButton>(), OnClickBtn);
        Refresh();
    }

    static ZVCSurveyMgr? Surveys => ZVCScenManager.GetScenManager()?.GetZVCSurveyMgr();

    public void Update()
    {
        if (everySecond.IsDue())
        {
            Refresh();
        }
    }

    static void OnClickBtn()
    {
        if (Surveys?.GetCurrSurveyID() is > 0 and var id)
        {
            ZVCPublisherModule.Notice.OpenSurvey(id, OnCompleteSurvey);
        }
    }

    static void OnCompleteSurvey(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError) =>
        ZVCPublisherModule.CheckError(resultCode, additionalError, bCloseWaitBox: false);

    void Refresh() => m_objRoot.SetActive(Surveys?.CheckAvailableSurvey() == true);
}
