namespace Veltrane.Client;

/// <summary>A page that is one large picture: a click anywhere leads to what it advertises.</summary>
public abstract class EventBanner : ZVCUIEventSubUIBase
{
    public override void Init()
    {
        base.Init();
        ZVCUtil.SetEventTriggerDelegate(Object.GetComponent<PointerTriggers>(), OnMoveShortcut);
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        m_tabTemplet = tabTemplet;
        SetDateLimit();
    }

    public override void Refresh() { }
}
