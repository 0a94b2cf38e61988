namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventChangeState : ZVMOneTimeEvent
{
    /// <summary>The allies that change; 0: the unit itself.</summary>
    public int m_TargetUnitID;

    public string m_ChangeState = "";
}
