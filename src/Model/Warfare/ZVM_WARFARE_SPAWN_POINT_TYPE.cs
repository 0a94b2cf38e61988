namespace Veltrane.Model;

public enum ZVM_WARFARE_SPAWN_POINT_TYPE
{
    NWSPT_NONE,

    /// <summary>Any ship lands here.</summary>
    NWSPT_DIVE,

    /// <summary>Only assault ships do.</summary>
    NWSPT_ASSAULT,
}
