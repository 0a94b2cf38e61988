using System.Numerics;
using static Veltrane.Model.ZVM_DAMAGE_RESULT_TYPE;
using static Veltrane.Model.ZVM_UNIT_EVENT_MARK;

namespace Veltrane.Client;

/// <summary>Which numbers rise above a unit, and how they read.</summary>
public static class BattleNumbers
{
    /// <summary>Lighter than the palette's harm: it has to be read against the night.</summary>
    public static readonly Color Wound = new(1, 0.42f, 0.4f);
    public static readonly Color Healing = new(0.55f, 1, 0.78f);

    public static bool IsShown(ZVMDamageData data, GameOptionDamageNumber option) =>
        data.m_ZVM_DAMAGE_RESULT_TYPE switch
        {
            NDRT_NO_MARK => false,
            NDRT_NORMAL or NDRT_COOL_TIME => option == GameOptionDamageNumber.On,
            _ => option != GameOptionDamageNumber.Off,
        };

    /// <param name="isScratch">It is shown a size smaller.</param>
    public static string AnimOf(ZVMDamageData data, bool isScratch) =>
        (data.m_ZVM_DAMAGE_RESULT_TYPE, data.m_bAttackCountOver || isScratch) switch
        {
            (NDRT_PROTECT, true) => "SMALL_PROTECT",
            (NDRT_CRITICAL, true) when isScratch => "BASE",
            (NDRT_MISS, _) or (_, true) => "SMALL",
            (NDRT_PROTECT, _) => "PROTECT",
            (NDRT_CRITICAL, _) => "CRITICAL",
            (NDRT_WEAK, _) => "WEAK",
            _ => "BASE",
        };

    /// <summary>About the room that the number takes.</summary>
    public static Vector2 SizeOf(ZVMDamageData data, bool isScratch)
    {
        var letters = MathF.Log10(Math.Max(data.m_FinalDamage, 1)) + (data.m_ZVM_DAMAGE_RESULT_TYPE == NDRT_MISS ? 6 : 2);
        return new Vector2(letters * 19, 38) * (data.m_ZVM_DAMAGE_RESULT_TYPE == NDRT_CRITICAL && !isScratch ? 1.75f : 1);
    }

    public static Color ColorOf(ZVMDamageData data, bool isOurs) =>
        data.m_ZVM_DAMAGE_RESULT_TYPE switch
        {
            NDRT_HEAL => Healing,
            _ when isOurs => Wound,
            NDRT_CRITICAL => Palette.Accent,
            _ => Palette.Text,
        };

    /// <summary>With fewer numbers asked for, only healing shows its amount.</summary>
    public static void Write(Label label, ZVMDamageData data, GameOptionDamageNumber option, bool isOurs)
    {
        var result = data.m_ZVM_DAMAGE_RESULT_TYPE;
        var hasAmount = result == NDRT_HEAL || option == GameOptionDamageNumber.On;
        var word = result == NDRT_MISS ? ZVCStringTable.GetString("SI_BATTLE_MISS") : "";
        var sign = result switch
        {
            NDRT_HEAL => "+",
            NDRT_MISS => " ",
            _ => isOurs ? "−" : "",
        };
        Span<char> text = stackalloc char[64];
        var isWritten = text.TryWrite($"{word}{sign}{data.m_FinalDamage:N0}", out var length);
        label.SetText(hasAmount && isWritten ? text[..length] : word);
    }

    public static string CostTextOf(ZVM_UNIT_EVENT_MARK mark) =>
        mark switch
        {
            > NUEM_ADD_RESPAWN_COST0 and <= NUEM_ADD_RESPAWN_COST5 => $"+{mark - NUEM_ADD_RESPAWN_COST0}",
            >= NUEM_REMOVE_RESPAWN_COST_MINUS5 and < NUEM_REMOVE_RESPAWN_COST0 => $"+{NUEM_REMOVE_RESPAWN_COST0 - mark}",
            NUEM_REMOVE_RESPAWN_COST0 => "-",
            > NUEM_REMOVE_RESPAWN_COST0 and <= NUEM_REMOVE_RESPAWN_COST5 => $"-{mark - NUEM_REMOVE_RESPAWN_COST0}",
            _ => "+",
        };
}
