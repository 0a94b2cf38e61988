namespace Veltrane.Client;

/// <summary>The page of a kill-count event. The event's tab bears the id of the count.</summary>
public sealed class ZVCUIEventSubUIHorizon : ZVCUIEventSubUIBase
{
    public Label? m_lbEventDesc;
    public ZVCUIComKillCountTotal m_KillCountTotal = null!;
    public ZVCUIComKillCountPrivate m_KillCountPrivate = null!;

    /// <summary>A reward of the shared ladder has just been received.</summary>
    public static bool RewardGet { get; set; }

    public override void Init()
    {
        base.Init();
        m_KillCountTotal.Init();
        m_KillCountPrivate.Init();
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        RewardGet = false;
        m_tabTemplet = tabTemplet;
        SetDateLimit();
        if (ZVCStringTable.CheckExistString(tabTemplet.m_EventHelpDesc))
        {
            ZVCUtil.SetLabelText(m_lbEventDesc, ZVCStringTable.GetString(tabTemplet.m_EventHelpDesc));
        }

        Refresh();
    }

    public override void Refresh()
    {
        if (m_tabTemplet is { m_EventID: var eventID })
        {
            m_KillCountTotal.SetData(eventID);
            m_KillCountPrivate.SetData(eventID);
        }
    }
}
