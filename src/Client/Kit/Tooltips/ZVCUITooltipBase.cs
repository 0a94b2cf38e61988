namespace Veltrane.Client;

/// <summary>One section of a tooltip.</summary>
public abstract class ZVCUITooltipBase : Component
{
    public virtual void Init() { }

    public abstract void SetData(ZVCUITooltip.Data data);
}
