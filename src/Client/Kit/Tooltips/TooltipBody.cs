/*
 * Checks a record's type before it reaches Show; a null or foreign record is logged and leaves the
 * body as it was.
 */
namespace Veltrane.Client;

/// <summary>A section that shows one kind of record.</summary>
public abstract class TooltipBody<TData> : ZVCUITooltipBase
    where TData : ZVCUITooltip.Data
{
    public sealed override void SetData(ZVCUITooltip.Data data)
    {
        if (data is TData own)
        {
            Show(own);
        }
        else
        {
            Log.Error($"Tooltip {typeof(TData).Name} is null");
        }
    }

    protected abstract void Show(TData data);
}
