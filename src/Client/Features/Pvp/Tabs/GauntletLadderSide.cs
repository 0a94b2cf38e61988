namespace Veltrane.Client;

/// <summary>The own season on a ladder of live matches, and the way into one.</summary>
public abstract class GauntletLadderSide : ZVCUIGauntletLobbyRightSideBase
{
    public ZVCUIComStateButton m_csbtnRankMatchReady = null!;

    /// <summary>Takes its place while nobody may fight, and says why.</summary>
    public ZVCUIComStateButton m_csbtnRankMatchReadyDisable = null!;
    public ZVCUIComStateButton m_csbtnRankPVPPoint = null!;

    public override void InitUI()
    {
        base.InitUI();
        ZVCUtil.SetBindFunction(m_csbtnRankMatchReady, OnClickMatchReady);
        ZVCUtil.SetBindFunction(m_csbtnRankMatchReadyDisable, OnClickMatchReady);
        ZVCUtil.SetBindFunction(m_csbtnRankPVPPoint, static () => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_PVP_RANK", 1));
    }

    public virtual void UpdateReadyButton()
    {
        var canPlay = ZVCScenManager.CurrentUserData() is { } user && CanPlay(user) == ZVM_ERROR_CODE.NEC_OK;
        m_csbtnRankMatchReady.Object.SetActive(canPlay);
        m_csbtnRankMatchReadyDisable.Object.SetActive(!canPlay);
    }

    protected abstract ZVM_ERROR_CODE CanPlay(ZVMUserData user);

    protected abstract void Enter();

    protected virtual void Explain(ZVM_ERROR_CODE reason) => Prompts.FailText(ZVCStringTable.GetString(reason));

    void OnClickMatchReady()
    {
        if (m_csbtnRankMatchReady.Object.ActiveSelf)
        {
            Enter();
        }
        else if (ZVCScenManager.CurrentUserData() is { } user && CanPlay(user) is not ZVM_ERROR_CODE.NEC_OK and var reason)
        {
            Explain(reason);
        }
    }
}
