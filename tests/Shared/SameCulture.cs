using System.Globalization;
using System.Runtime.CompilerServices;

namespace Veltrane.Tests;

static class SameCulture
{
    /// <summary>Expected texts are written with a decimal point, whatever the machine's language.</summary>
    [ModuleInitializer]
    public static void Set() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
