namespace Veltrane.Client;

/// <summary>Both sides of the lobby's menu show the season pass; to the lobby they are one button.</summary>
public sealed class ZVCUILobbyMenuEventPassAdapter : ZVCUILobbyMenuButtonBase
{
    public List<ZVCUILobbyMenuEventPass> lstEventPass = [];

    public void Init(ContentsType contentsType)
    {
        m_ContentsType = contentsType;
        lstEventPass.ForEach(pass => pass.Init(contentsType));
    }

    public void UpdateEventPassEnabled() => lstEventPass.ForEach(static pass => pass.UpdateEventPassEnabled());

    protected override void ContentsUpdate(ZVMUserData? userData) => lstEventPass.ForEach(static pass => pass.UpdateContents());

    protected override void UpdateLock()
    {
        m_bLocked = !ZVCContentManager.IsContentsUnlocked(m_ContentsType);
        lstEventPass.ForEach(pass => pass.UpdateLock(m_bLocked));
    }
}
