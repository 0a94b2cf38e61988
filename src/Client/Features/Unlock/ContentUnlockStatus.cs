/*
 * Separates open content from closed content, which is either shown or hidden.
 */
namespace Veltrane.Client;

public enum ContentUnlockStatus
{
    Unlocked,
    Locked_Visible,
    Locked_Invisible,
}
