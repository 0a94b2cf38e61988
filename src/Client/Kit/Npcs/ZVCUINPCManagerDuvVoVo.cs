namespace Veltrane.Client;

/// <summary>The manager of the headquarters.</summary>
public sealed class ZVCUINPCManagerDuvVoVo : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.MANAGER_REZODAZ;

    protected override bool PansScene => true;
}
