namespace Veltrane.Client;

/// <summary>Where a line is looked for.</summary>
[Flags]
public enum VOICE_BUNDLE
{
    NONE = 0,
    SKIN = 1,

    /// <summary>The unit's own bundle, or that of its base unit.</summary>
    UNIT = 2,

    /// <summary>The bundle that several units share.</summary>
    COMMON = 4,
}
