/*
 * Holds the experience, member capacity and welfare points of one guild level. LoadFromLua builds
 * an instance from the open Lua row, and Find looks one up in the shared container by level, since
 * Key is the level. Validate judges a row by itself; GuildLevelTemplet sorts the rows and compares
 * neighbours.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>One level of a guild.</summary>
public sealed class GuildExpTemplet : IZVMTemplet
{
    public int Key => GuildLevel;

    public int GuildLevel { get; init; }

    /// <summary>Within this level.</summary>
    public long GuildExpRequired { get; init; }

    /// <summary>The total at which this level is completed.</summary>
    public long GuildExpCumulated { get; init; }

    public int MaxMemberCount { get; init; }

    public int WelfarePoint { get; init; }

    public static GuildExpTemplet? Find(int level) => ZVMTempletContainer<GuildExpTemplet>.Find(level);

    public static GuildExpTemplet LoadFromLua(ZVMLua lua) =>
        new()
        {
            GuildLevel = lua.GetInt32("m_GuildLv"),
            GuildExpRequired = lua.GetInt64("m_GuildExpRequired"),
            GuildExpCumulated = lua.GetInt64("m_GuildExpCumulated"),
            MaxMemberCount = lua.GetInt32("m_GuildLvPersonCapacity"),
            WelfarePoint = lua.GetInt32("m_GuildLvWelfarePoint"),
        };

    public void Validate()
    {
        Require(GuildLevel >= 1, $"[Guild] invalid level:{GuildLevel}");
        Require(GuildExpRequired > 0, $"[Guild] invalid GuildExpRequired:{GuildExpRequired}");
        Require(GuildExpCumulated > 0, $"[Guild] invalid GuildExpCumulated:{GuildExpCumulated}");
        Require(MaxMemberCount >= 1, $"[Guild] invalid MaxMemberCount:{MaxMemberCount}");
        Require(WelfarePoint >= 1, $"[Guild] invalid WelfarePoint:{WelfarePoint}");
        // The total includes this level's own share, so it may equal that share but not be less.
        // Level 1 with 100 required has a total of 100; level 2 with 150 more has 250.
        Require(
            GuildExpCumulated >= GuildExpRequired,
            $"[Guild] GuildExpRequired({GuildExpRequired}) > GuildExpCumulated:{GuildExpCumulated}"
        );
    }
}
