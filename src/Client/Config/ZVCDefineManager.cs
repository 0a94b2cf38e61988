namespace Veltrane.Client;

/// <summary>Which edition this is. The program may override the values at start.</summary>
public static class ZVCDefineManager
{
    public static bool DEFINE_SERVICE { get; set; } = true;

    public static bool DEFINE_USE_CHEAT { get; set; }

    public static bool DEFINE_SAVE_LOG { get; set; } = true;

    /// <summary>Logs as plain text.</summary>
    public static bool DEFINE_PURE_LOG { get; set; } = true;

    public static bool DEFINE_ENGINE_DEBUG_LOG { get; set; } = true;

    public static bool DEFINE_CHECKVERSION { get; set; } = true;

    public static bool DEFINE_CAN_ONLY_LOAD_MIN_TEMPLET { get; set; } = true;

    public static bool DEFINE_DOWNLOAD_CONFIG { get; set; } = true;

    public static bool DEFINE_SELECT_SERVER { get; set; }

    public static bool DEFINE_PC_FORCE_VERSION_UP { get; set; }

    public static bool DEFINE_OBB { get; set; }

    public static bool DEFINE_MV_PC { get; set; }

    public static bool DEFINE_TL_GB { get; set; }
}
