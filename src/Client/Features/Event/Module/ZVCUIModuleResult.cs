namespace Veltrane.Client;

/// <summary>A short film after a merge. It ends by itself, or at a touch.</summary>
public sealed class ZVCUIModuleResult : ZVCUIBase, IPointerDown
{
    const string Base = "BASE";

    Action? dClose;

    public SkeletonGraphic m_SkeletonGraphic = null!;
    public string m_strBGM = "";
    public string m_strSound = "";

    public override eMenutype eUIType => eMenutype.FullScreen;
    public override string MenuName => "Module Result";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    /// <param name="assetName">A layout in a bundle of the same name; nothing for an event without such a film.</param>
    public static ZVCUIModuleResult? MakeInstance(string? assetName) =>
        string.IsNullOrEmpty(assetName)
            ? null
            : ZVCUIManager
                .OpenNewInstance<ZVCUIModuleResult>(assetName, assetName, ZVCUIManager.eUIBaseRect.UIOverlay, null)
                .GetInstance<ZVCUIModuleResult>();

    public void Open(Action? onClose)
    {
        Object.Show();
        dClose = onClose;
        if (m_SkeletonGraphic.State is { } state)
        {
            state.SetAnimation(0, Base, loop: false);
            state.Complete -= SetNextAni;
            state.Complete += SetNextAni;
        }

        if (m_strBGM.Length > 0)
        {
            ZVCSoundManager.PlayMusic(m_strBGM, bLoop: true, 1, bForce: false, 0);
        }

        if (m_strSound.Length > 0)
        {
            ZVCSoundManager.PlaySound(m_strSound, 1, 0, 0);
        }

        UIOpened();
    }

    public void OnPointerDown(PointerEventData eventData) => OnBackButton();

    public override void OnBackButton()
    {
        if (!IsOpen)
        {
            return;
        }

        base.OnBackButton();
        if (m_strBGM.Length > 0)
        {
            ZVCUIModuleHome.PlayBGMMusic();
        }

        dClose?.Invoke();
    }

    public override void CloseInternal() => Object.Hide();

    void SetNextAni(TrackEntry entry) => OnBackButton();
}
