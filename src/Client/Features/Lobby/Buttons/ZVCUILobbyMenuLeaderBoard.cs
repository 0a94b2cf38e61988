/*
 * Opens the leaderboard over its button and lights a dot when the alarm manager reports something
 * there.
 */
namespace Veltrane.Client;

public sealed class ZVCUILobbyMenuLeaderBoard : ZVCUILobbyMenuButtonBase
{
    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;

    public void Init(ContentsType contentsType)
    {
        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
    }

    protected override void ContentsUpdate(ZVMUserData? userData) => SetNotify(ZVCAlarmManager.CheckleaderBoardNotify(userData));

    /// <summary>
    /// Overridden so that the dot follows every change, including the false that the base class
    /// sends while the button is locked.
    /// </summary>
    protected override void SetNotify(bool value)
    {
        ZVCUtil.SetGameobjectActive(m_objNotify, value);
        base.SetNotify(value);
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            ZVCUILeaderBoard.Instance?.Open();
        }
    }
}
