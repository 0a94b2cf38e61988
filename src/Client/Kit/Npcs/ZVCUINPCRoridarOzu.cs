namespace Veltrane.Client;

/// <summary>The filing automaton of the personnel office.</summary>
public sealed class ZVCUINPCRoridarOzu : ZVCUINPCSpine
{
    public override string LUA_ASSET_NAME => "LUA_NPC_MACHINE_GAP_TEMPLET";

    public override NPC_TYPE NPCType => NPC_TYPE.MACHINE_GAP;

    protected override bool PansScene => true;
}
