/*
 * Shows the number of friends and of received requests, with a dot when the alarm manager reports
 * something.
 */
namespace Veltrane.Client;

public sealed class ZVCUILobbyMenuFriends : ZVCUILobbyMenuButtonBase
{
    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;
    public Label? m_lbFriendCount;
    public Label? m_lbFriendReqCount;

    public void Init(ContentsType contentsType)
    {
        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
    }

    /// <summary>
    /// The numbers come from the friend manager, so they are right without user data. The request
    /// label's format writes nothing for zero: 3 reads "3", 0 reads "".
    /// </summary>
    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        ZVCUtil.SetLabelText(m_lbFriendCount, $"{ZVCFriendManager.FriendList.Count}");
        // Nobody may be asking: a mentor to be found is news, too.
        ZVCUtil.SetLabelText(m_lbFriendReqCount, $"{ZVCFriendManager.ReceivedREQList.Count:#}");
        var hasNotice = ZVCAlarmManager.CheckFriendNotify(userData);
        ZVCUtil.SetGameobjectActive(m_objNotify, hasNotice);
        // Passes the news to the owner as well; the line above lights only this button's own dot.
        SetNotify(hasNotice);
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_FRIEND, force: true);
        }
    }
}
