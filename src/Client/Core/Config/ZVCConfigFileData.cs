/*
 * Holds a configuration document as plain values, without touching the global server settings.
 * From checks the port first and only then calls the private constructor, so an instance has a
 * numeric port. Other missing texts become empty and are not reported.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

/// <summary>What a configuration document says. Only some editions read all of it.</summary>
public sealed class ZVCConfigFileData
{
    ZVCConfigFileData(JsonObject document, int loginServerPort)
    {
        m_PatchServerAddress1 = document.TextOf("PatchServerAddress1");
        m_ServerID = document.TextOf("ServerId");
        m_ServerName = document.TextOf("ServerName");
        m_LoginServerIP = document.TextOf("VTLoginServerIP");
        m_LoginServerPort = loginServerPort;
        // In other editions the members read below keep their initial values: empty texts and an
        // empty list.
        if (!ZVCDefineManager.DEFINE_PIRREK)
        {
            return;
        }

        m_PatchServerAddress2 = document.TextOf("PatchServerAddress2");
        m_NoticeMsg = document.TextOf("LOGIN_FAIL_MSG");
        m_DefaultCountrySet = document.TextOf("DefaultCountryTagSet");
        // Reached only under DEFINE_PIRREK, so the version list needs both defines.
        if (ZVCDefineManager.DEFINE_PC_FORCE_VERSION_UP)
        {
            m_VecAllowedVersion.AddRange(document.TextsOf("PC_ALLOWED_VERSION_LIST"));
        }
    }

    /// <summary>None where the port is no number.</summary>
    internal static ZVCConfigFileData? From(JsonObject document) =>
        int.TryParse(document.TextOf("VTLoginServerPort"), CultureInfo.InvariantCulture, out var port) ? new(document, port) : null;

    public string m_PatchServerAddress1 { get; }

    public string m_PatchServerAddress2 { get; } = "";

    public string m_ServerID { get; }

    public string m_ServerName { get; }

    public string m_LoginServerIP { get; }

    public int m_LoginServerPort { get; }

    public string m_DefaultCountrySet { get; } = "";

    public string m_NoticeMsg { get; } = "";

    public List<string> m_VecAllowedVersion { get; } = [];
}
