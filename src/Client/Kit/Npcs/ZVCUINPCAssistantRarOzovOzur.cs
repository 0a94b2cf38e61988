namespace Veltrane.Client;

/// <summary>The professor's assistant.</summary>
public sealed class ZVCUINPCAssistantRarOzovOzur : ZVCUINPCSpine
{
    public override string LUA_ASSET_NAME => "LUA_NPC_ASSISTANT_LEE_TEMPLET";

    public override NPC_TYPE NPCType => NPC_TYPE.ASSISTANT_RAROZOVOZUR;

    protected override bool PansScene => true;
}
