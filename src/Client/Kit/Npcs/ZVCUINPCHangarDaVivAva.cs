namespace Veltrane.Client;

/// <summary>The engineer of the hangar.</summary>
public sealed class ZVCUINPCHangarDaVivAva : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.HANGAR_DAVIVAVA;

    protected override bool PansScene => true;
}
