using static Veltrane.Client.ZVCUIGuildLobby;

namespace Veltrane.Client;

/// <summary>A page of the guild's hall in the list at its left edge.</summary>
public sealed class ZVCUIGuildLobbyTab : Component
{
    public GUILD_LOBBY_UI_TYPE m_tabType;
    public ZVCUIComToggle m_tgl = null!;
    public SceneObject m_objRedDot = null!;

    public GUILD_LOBBY_UI_TYPE GetTabType() => m_tabType;

    public void InitUI(Action<GUILD_LOBBY_UI_TYPE, bool> onValueChanged)
    {
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tgl,
            isOn =>
            {
                if (isOn)
                {
                    onValueChanged(m_tabType, false);
                }
            }
        );
        CheckRedDot();
        UpdateState();
    }

    public void CheckRedDot() =>
        m_objRedDot.SetActive(
            m_tabType == GUILD_LOBBY_UI_TYPE.Mission
                && ZVMMissionManager.GuildTabId is > 0 and var tab
                && ZVCScenManager.CurrentUserData() is { } user
                && user.m_MissionData.CheckCompletableMission(user, tab)
        );

    public void UpdateState()
    {
        if (ContentOf(m_tabType) is { } content)
        {
            m_tgl.SetLock(!ZVCContentManager.IsContentsUnlocked(content));
        }
    }
}
