namespace Veltrane.Client;

/// <summary>She takes in the cards that visitors have left, and hands them over.</summary>
public sealed class ZVCOfficeCharacterNPCLobby : ZVCOfficeCharacterNPC
{
    /// <summary>The sign over her head.</summary>
    public SceneObject? m_objBizcardRoot;
    public SceneObject? m_objBizcardEnable;
    public SceneObject? m_objBizcardDisable;

    static bool HasCards => ZVCScenManager.CurrentUserData()?.OfficeData.BizcardCount > 0;

    protected override bool OnTouchAction()
    {
        if (HasCards)
        {
            ZVCUIPopupOfficeInteract.Instance?.Open();
        }

        return HasCards;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        m_objBizcardEnable?.SetActive(HasCards);
        m_objBizcardDisable?.SetActive(!HasCards);
        m_objBizcardRoot?.StayReadable();
    }
}
