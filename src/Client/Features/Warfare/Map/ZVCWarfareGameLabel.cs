/*
 * Shows one of two countdown looks on a tile and can be freed for another tile. SetWFLabelType
 * comes first, since it picks the look to which SetWFLabelCount then writes; Hide gives up both
 * the tile and the look.
 */
namespace Veltrane.Client;

/// <summary>A number on a tile that counts down.</summary>
public sealed class ZVCWarfareGameLabel : Component
{
    [LayoutRecord]
    public sealed record WFLabel
    {
        public SceneObject _obj = null!;
        public Label _text = null!;

        /// <summary>The time has come.</summary>
        public SceneObject _fx = null!;
    }

    public WFLabel m_NUM_WARFARE_HOLD = new();
    public WFLabel m_NUM_WARFARE_SUMMON = new();

    /// <summary>-1 while it is not in use.</summary>
    public int Index { get; private set; } = -1;

    public WARFARE_LABEL_TYPE LabelType { get; private set; }

    WFLabel? Current =>
        LabelType switch
        {
            WARFARE_LABEL_TYPE.HOLD => m_NUM_WARFARE_HOLD,
            WARFARE_LABEL_TYPE.SUMMON => m_NUM_WARFARE_SUMMON,
            _ => null,
        };

    public void SetWFLabelType(int tileIndex, WARFARE_LABEL_TYPE type)
    {
        (Index, LabelType) = (tileIndex, type);
        Object.SetActive(type != WARFARE_LABEL_TYPE.NONE);
        m_NUM_WARFARE_HOLD._obj.SetActive(type == WARFARE_LABEL_TYPE.HOLD);
        m_NUM_WARFARE_SUMMON._obj.SetActive(type == WARFARE_LABEL_TYPE.SUMMON);
    }

    /// <summary>
    /// With type NONE there is no current look and the count is dropped. A count of 3 writes "3"
    /// and turns the effect off; 0 writes "0" and turns it on.
    /// </summary>
    public void SetWFLabelCount(int count)
    {
        Current?._text.Text = $"{count}";
        Current?._fx.SetActive(count == 0);
    }

    public void Hide() => SetWFLabelType(-1, WARFARE_LABEL_TYPE.NONE);
}
