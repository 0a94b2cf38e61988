/*
 * Lists the kinds of condition for a voice, VC_NONE being the default.
 */
namespace Veltrane.Client;

public enum VOICE_CONDITION
{
    VC_NONE,
    VC_LIFETIME,
    VC_LEVEL,

    /// <summary>Loyalty.</summary>
    VC_DEVOTION,
}
