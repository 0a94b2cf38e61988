using System.Runtime.CompilerServices;

namespace Veltrane.Client.Tests;

static class DerivedContent
{
    /// <summary>Figures and portraits lie in no folder: every test that reads the content needs them made.</summary>
    [ModuleInitializer]
    internal static void Register() => Packer.Drawings.Register();
}
