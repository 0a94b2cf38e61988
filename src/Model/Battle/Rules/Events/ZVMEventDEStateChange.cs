namespace Veltrane.Model;

/// <summary>Puts the unit's live damage effects of one kind into another state.</summary>
[TableRecord]
public sealed partial class ZVMEventDEStateChange : ZVMOneTimeEvent
{
    public string m_DamageEffectID = "";
    public string m_ChangeState = "";
}
