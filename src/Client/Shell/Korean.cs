/*
 * Hands each text back as it came, with no particle replaced.
 */
namespace Veltrane.Client;

public static class Korean
{
    public static string ReplaceJosa(string src) => src;
}
