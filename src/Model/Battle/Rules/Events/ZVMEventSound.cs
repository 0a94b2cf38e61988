/*
 * Holds the sounds of an event and picks one at random. Loading fills the common list and, if the
 * table has them, lists for single skins; a pick takes the skin's own list first and the common
 * one otherwise. Picking looks at neither m_SkinID nor m_PlayRate, so callers have to check
 * IsRightSkin and the chance themselves.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>Plays one of several sounds.</summary>
[TableRecord]
public sealed partial class ZVMEventSound : ZVMOneTimeEvent
{
    /// <summary>Only with this skin; below 0: with any.</summary>
    public int m_SkinID = -1;

    public List<string> m_listSoundName = [];

    /// <summary>Played as the unit's voice.</summary>
    public bool m_bVoice;

    public float m_fLocalVol = 1;
    public float m_fFocusRange = 1200;
    public bool m_b3D;
    public bool m_bLoop;

    /// <summary>The chance that it plays at all.</summary>
    public float m_PlayRate = 1;

    /// <summary>It ends with the state.</summary>
    public bool m_bStopSound;

    /// <summary>Other sounds for some skins. Never changed once read, so copies share it.</summary>
    [NotRead]
    public Dictionary<int, List<string>>? m_dicSkinSound;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        // Comes first because the warning below needs m_SkinID already read.
        LoadFields(cZVMLua);
        if (!cZVMLua.HasTable(nameof(m_dicSkinSound)))
        {
            return true;
        }

        if (m_SkinID >= 0)
        {
            Log.Warn($"m_dicSkinSound이 m_SkinID {m_SkinID}과 함께 사용되었습니다.. m_dicSkinSound가 무시될 가능성이 높습니다.");
        }

        m_dicSkinSound = [];
        foreach (var _ in cZVMLua.OpenRows(nameof(m_dicSkinSound)))
        {
            ReadSkin(cZVMLua, m_dicSkinSound);
        }

        return true;
    }

    public bool IsRightSkin(int skinID) => m_SkinID < 0 || m_SkinID == skinID;

    /// <summary>
    /// Falls back only when the skin has no entry. A row with a skin but no sounds stores an empty
    /// list, which silences that skin instead of giving it the common sounds.
    /// </summary>
    public List<string> GetTargetSoundList(int skinID) => m_dicSkinSound?.GetValueOrDefault(skinID) ?? m_listSoundName;

    public List<string> GetTargetSoundList(ZVMUnitData? unitData) =>
        unitData is null ? m_listSoundName : GetTargetSoundList(unitData.m_SkinID);

    public List<string> GetTargetSoundList(ZVMDamageEffectData? deData) =>
        deData is null ? m_listSoundName : GetTargetSoundList(deData.GetMasterSkinID());

    public bool GetRandomSound(int skinID, [NotNullWhen(true)] out string? soundName)
    {
        var sounds = GetTargetSoundList(skinID);
        // An empty list gives null, and so false, without drawing a number. The draw relies on
        // Range leaving out its upper bound, as an index equal to Count would throw.
        soundName = sounds.Count == 0 ? null : sounds[ZVMRandom.Range(0, sounds.Count)];
        return soundName is not null;
    }

    /// <summary>
    /// Without unit data this looks up skin 0, so a row for skin 0 would be used before the common
    /// list.
    /// </summary>
    public bool GetRandomSound(ZVMUnitData? unitData, [NotNullWhen(true)] out string? soundName) =>
        GetRandomSound(unitData?.m_SkinID ?? 0, out soundName);

    public bool GetRandomSound(ZVMDamageEffectData? deData, [NotNullWhen(true)] out string? soundName) =>
        GetRandomSound(deData?.GetMasterSkinID() ?? 0, out soundName);

    /// <summary>From {skin, sound, sound ...}.</summary>
    void ReadSkin(ZVMLua lua, Dictionary<int, List<string>> skins)
    {
        var skin = 0;
        // A row without a skin number is logged and dropped; the rows after it are still read.
        if (!lua.GetData(1, ref skin))
        {
            Log.Error($"Bad data from m_dicSkinSound for skinID {m_SkinID} filename:{lua.Place}");
            return;
        }

        var sounds = new List<string>();
        // Column 1 is the skin, so sounds start at 2 and end at the first gap: {5, a, b} gives
        // skin 5 the sounds a and b.
        for (var i = 2; lua.GetData(i, out string? sound, null) && sound is not null; i++)
        {
            sounds.Add(sound);
        }

        // A later row for the same skin replaces the earlier list; the two are not joined.
        skins[skin] = sounds;
    }
}
