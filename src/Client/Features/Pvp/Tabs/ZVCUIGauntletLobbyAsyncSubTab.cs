namespace Veltrane.Client;

/// <summary>Chooses the house opponents of one tier.</summary>
public sealed class ZVCUIGauntletLobbyAsyncSubTab : Component
{
    public ZVCUIComStateButton m_csbtnClick = null!;
    public Label m_strName = null!;

    /// <summary>The tier is not open.</summary>
    public SceneObject m_objLock = null!;
    public Animator m_Ani = null!;

    public int Tier { get; private set; }

    public void Init(int tier, Action<int> onChosen)
    {
        Tier = tier;
        m_strName.Text = ZVCStringTable.GetString("SI_PF_GAUNTLET_HOUSE_TIER", tier);
        ZVCUtil.SetBindFunction(
            m_csbtnClick,
            () =>
            {
                if (m_objLock.ActiveSelf)
                {
                    ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_NPC_BLOCK_DESC);
                }
                else
                {
                    onChosen(Tier);
                }
            }
        );
    }

    public void Refresh(int chosen, int highestOpen)
    {
        m_objLock.SetActive(Tier > highestOpen);
        m_csbtnClick.Select(Tier == chosen, bForce: true);
    }

    /// <summary>The last battle has opened it.</summary>
    public void OnActiveEffect() => m_Ani.Play("PLAY");
}
