namespace Veltrane.Model;

/// <summary>Changes the cooldown that another state has left.</summary>
[TableRecord]
public sealed partial class ZVMEventChangeCooltime : ZVMTimedEvent
{
    public float m_fEventAnimTime;
    public string m_TargetStateName = "";
    public float m_fChangeValue;

    [NotRead]
    public ChangeType m_eChangeType;

    public enum ChangeType : short
    {
        /// <summary>The value is a share of the full cooldown.</summary>
        SET_RATIO,
        ADD_SECONDS,
    }

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        cZVMLua.GetDataEnum(nameof(m_eChangeType), out m_eChangeType);
        return true;
    }
}
