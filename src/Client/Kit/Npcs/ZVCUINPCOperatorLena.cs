/*
 * Gives the front desk its lines and turns two of the lobby's voice types into actions, which are
 * voiced without a figure on the screen; other types are passed over in silence.
 */
namespace Veltrane.Client;

/// <summary>The woman at the front desk.</summary>
public sealed class ZVCUINPCOperatorLena : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.OPERATOR_LENA;

    public static void PlayVoice(VOICE_TYPE type)
    {
        if (type is VOICE_TYPE.VT_LOBBY_RETURN or VOICE_TYPE.VT_LOBBY_CONNECT)
        {
            PlayVoice(
                NPC_TYPE.OPERATOR_LENA,
                type == VOICE_TYPE.VT_LOBBY_RETURN ? NPC_ACTION_TYPE.LOBBY_RETURN : NPC_ACTION_TYPE.LOBBY_CONNECT
            );
        }
    }
}
