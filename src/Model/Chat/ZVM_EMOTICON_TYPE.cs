/*
 * Kinds of emoticon; NET_MAX is 2, the count of kinds before it.
 */
namespace Veltrane.Model;

public enum ZVM_EMOTICON_TYPE
{
    NET_TEXT,
    NET_ANI,
    NET_MAX,
}
