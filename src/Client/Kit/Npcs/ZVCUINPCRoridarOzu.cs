namespace Veltrane.Client;

/// <summary>The filing automaton of the personnel office.</summary>
public sealed class ZVCUINPCRoridarOzu : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.MACHINE_GAP;

    protected override bool PansScene => true;
}
