namespace Veltrane.Client;

/// <summary>A page in the home of an event. Its id is also the value of the tab that shows it.</summary>
public abstract class ZVCUIModuleSubUIBase : Component
{
    public int ModuleID = -1;

    protected static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public virtual void Init() { }

    public virtual void OnOpen(ZVMEventCollectionIndexTemplet running) { }

    /// <summary>For a page that stands in the events' window instead.</summary>
    public virtual void OnOpen(ZVMEventTabTemplet tab) { }

    public virtual void OnClose() { }

    public virtual void Refresh() { }

    public virtual void UnHide() { }
}
