using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>Lets layouts write string keys where they mean texts: <c>text="SI_DP_CONFIRM"</c>.</summary>
static class LayoutTexts
{
    const string KeyPrefix = "SI_";

    // Whoever uses the client's components uses its texts: the program, the gallery and the tests need no call of their own.
    [ModuleInitializer]
    internal static void Use() =>
        Layout.ShownText = static text => text.StartsWith(KeyPrefix, StringComparison.Ordinal) ? ZVCStringTable.GetString(text) : text;
}
