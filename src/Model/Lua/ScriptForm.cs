namespace Veltrane.Model;

/// <summary>The form in which a source keeps its data scripts.</summary>
/// <param name="Compiled">Scripts are precompiled chunks; only the bundle file list stays source text.</param>
/// <param name="ConvertedNames">Scripts are stored under converted names.</param>
/// <param name="UpperCaseNames">Names are turned to upper case before they are converted.</param>
/// <param name="DevScripts">A script named with "_DEV" in the same bundle replaces the ordinary one.</param>
public sealed record ScriptForm(bool Compiled = true, bool ConvertedNames = true, bool UpperCaseNames = false, bool DevScripts = false)
{
    /// <summary>What the packer writes.</summary>
    public static readonly ScriptForm Packed = new();
}
