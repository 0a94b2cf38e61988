namespace Veltrane.Client;

/// <summary>Which edition this is. The program may override the values at start.</summary>
public static class ZVCDefineManager
{
    // The edition.
    /// <summary>Players use it: developers' aids are off.</summary>
    public static bool DEFINE_SERVICE { get; set; } = true;

    /// <summary>Marks a developers' build, with its cheats and tools.</summary>
    public static bool DEFINE_USE_CHEAT { get; set; }

    /// <summary>The regional publisher's edition, with the region below.</summary>
    public static bool DEFINE_PIRREK { get; set; } = true;

    public static bool DEFINE_PIRREK_SEA { get; set; } = true;

    public static bool DEFINE_PIRREK_CHN { get; set; }

    public static bool DEFINE_TL_GB { get; set; }

    /// <summary>Only one copy of the program may run.</summary>
    public static bool DEFINE_MV_PC { get; set; }

    public static bool DEFINE_MV_PC_TEST { get; set; }

    public static bool DEFINE_MV_PC_STAGE { get; set; }

    public static bool DEFINE_MV_PC_LIVE { get; set; }

    public static bool DEFINE_MVQOB { get; set; }

    public static bool DEFINE_MVQOB_JP { get; set; }

    /// <summary>Logs and replays lie beside the program.</summary>
    public static bool DEFINE_STEAM { get; set; }

    public static bool DEFINE_ALLOW_MULTIPC { get; set; }

    public static bool DEFINE_JPPC { get; set; }

    public static bool DEFINE_ONESTORE { get; set; }

    // The device.
    /// <summary>A desktop.</summary>
    public static bool DEFINE_ENGINE_STANDALONE { get; set; } = true;

    public static bool DEFINE_ENGINE_STANDALONE_WIN { get; set; } = OperatingSystem.IsWindows();

    public static bool DEFINE_ANDROID { get; set; }

    public static bool DEFINE_IOS { get; set; }

    public static bool DEFINE_ENGINE_EDITOR { get; set; }

    // Languages that players may choose when the server names none.
    public static bool DEFINE_CLIENT_KOR { get; set; }

    public static bool DEFINE_CLIENT_GBL { get; set; }

    public static bool DEFINE_CLIENT_CHN { get; set; }

    public static bool DEFINE_CLIENT_TWN { get; set; }

    public static bool DEFINE_CLIENT_SEA { get; set; }

    public static bool DEFINE_CLIENT_JPN { get; set; }

    // Servers and downloads.
    /// <summary>A document on the web names the servers.</summary>
    public static bool DEFINE_DOWNLOAD_CONFIG { get; set; } = true;

    /// <summary>Players choose the login server.</summary>
    public static bool DEFINE_SELECT_SERVER { get; set; }

    public static bool DEFINE_USE_CUSTOM_SERVERS { get; set; }

    /// <summary>The server's contents version counts.</summary>
    public static bool DEFINE_CHECKVERSION { get; set; } = true;

    /// <summary>Without that version a sign-in is possible, and nothing else.</summary>
    public static bool DEFINE_CAN_ONLY_LOAD_MIN_TEMPLET { get; set; } = true;

    public static bool DEFINE_PC_FORCE_VERSION_UP { get; set; }

    /// <summary>Files lie in an expansion archive.</summary>
    public static bool DEFINE_OBB { get; set; }

    /// <summary>All files come with the program.</summary>
    public static bool DEFINE_FULL_BUILD { get; set; }

    /// <summary>Some files come with the program.</summary>
    public static bool DEFINE_SEMI_FULL_BUILD { get; set; } = true;

    /// <summary>There is a second set of downloads, with loose scripts.</summary>
    public static bool DEFINE_EXTRA_ASSET { get; set; }

    public static bool DEFINE_PC_EXTRA_DOWNLOAD_IN_EXE_FOLDER { get; set; }

    /// <summary>Files that are missing on the device are not looked for.</summary>
    public static bool DEFINE_LB { get; set; }

    /// <summary>New players may play the prologue before they download anything.</summary>
    public static bool DEFINE_PATCH_SKIP { get; set; }

    /// <summary>Neither music nor voices are downloaded.</summary>
    public static bool DEFINE_PATCH_OPTIMIZATION { get; set; }

    // Data.
    public static bool DEFINE_USE_COMPILED_LUA { get; set; } = true;

    public static bool DEFINE_USE_CONVERTED_FILENAME { get; set; } = true;

    public static bool DEINFE_USE_CONVERTED_FILENAME_TO_UPPERCASE { get; set; }

    public static bool DEFINE_USE_DEV_SCRIPT { get; set; }

    // Logs and tests.
    public static bool DEFINE_ENGINE_DEBUG_LOG { get; set; } = true;

    public static bool DEFINE_SAVE_LOG { get; set; } = true;

    /// <summary>Logs as plain text.</summary>
    public static bool DEFINE_PURE_LOG { get; set; } = true;

    public static bool DEFINE_USE_TOUCH_DELAY { get; set; }

    public static bool DEFINE_WEBVIEW_TEST { get; set; }

    public static bool DEFINE_NO_CONSOLE_LOG { get; set; }

    public static bool DEFINE_FBANALYTICS { get; set; }

    public static bool DEFINE_ENCRYPTION_TEST { get; set; }

    public static void BeForDevelopers() => (DEFINE_USE_CHEAT, DEFINE_SERVICE) = (true, false);
}
